interface Spring {
  tension?: number
  friction?: number
}

/** Springs are written down as tension and friction; the animation library has its own names. */
export const springConfig = ({ tension = 170, friction = 26 }: Spring = {}) => ({
  stiffness: tension,
  damping: friction,
  mass: 1,
})
