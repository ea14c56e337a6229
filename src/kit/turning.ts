/** A timeline for a layout's `animations`: it turns the node with this `compId` once in so many seconds, without end. */
export const turning = (target: number, seconds: number) => ({
  name: 'ani1',
  id: 1,
  frameRate: 24,
  action: 2 as const,
  nodes: [
    {
      target,
      keyframes: {
        rotation: [
          { index: 0, value: 0, tween: true },
          { index: 24 * seconds, value: 360 },
        ],
      },
    },
  ],
});
