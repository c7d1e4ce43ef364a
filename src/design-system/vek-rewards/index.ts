export { CoinIcon } from './CoinIcon'
