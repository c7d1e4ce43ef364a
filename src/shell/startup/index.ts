export { StartupGate } from './StartupGate'
export { getStartProgress } from './startProgress'
