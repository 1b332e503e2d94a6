/** How far beside a small control a finger still hits it: `hitSlop` on a phone. */
export const Reach = (_: {by: number}) => null;
