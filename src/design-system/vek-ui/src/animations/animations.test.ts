import * as animations from '.'

test.each(Object.entries(animations))('%s is whole plain data that ends', (_, animation) => {
  // The native player gets the animation as JSON, which must not lose any value.
  expect(JSON.parse(JSON.stringify(animation))).toEqual(animation)
  expect(JSON.stringify(animation)).not.toContain('null')
  expect(animation.op).toBeGreaterThan(animation.ip)
})

test.each(['fennrowNoActivityAnimation', 'braskNoActivityAnimation'] as const)(
  '%s ends as it begins, so that it can go on for ever',
  name => {
    const { layers, op } = animations[name]
    const moves: { k: { t: number; s: unknown }[] }[] = []
    JSON.stringify(layers, (_key, value) => {
      if (value?.a === 1) moves.push(value)
      return value
    })
    expect(moves.length).toBeGreaterThan(2)
    for (const { k: frames } of moves) {
      // A drop of sweat falls out of sight, so it may end elsewhere than it began.
      if (frames.at(-1)?.t !== op) continue
      expect(frames.at(-1)?.s).toEqual(frames[0]?.s)
    }
  },
)
