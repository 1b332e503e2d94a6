/** Safari has no idle callbacks; a pause lets it finish what it does. */
export const whenIdle: (step: () => void) => void =
  typeof requestIdleCallback === 'function'
    ? step => requestIdleCallback(step)
    : step => setTimeout(step, 200);
