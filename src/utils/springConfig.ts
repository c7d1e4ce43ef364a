interface Spring {
  tension?: number
  friction?: number
}

/** Returns the options of `withSpring` for a spring that is described by tension and friction. */
export const springConfig = ({ tension = 170, friction = 26 }: Spring = {}) => ({
  stiffness: tension,
  damping: friction,
  mass: 1,
})
