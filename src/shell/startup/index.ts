export { StartupGate } from './StartupGate'
