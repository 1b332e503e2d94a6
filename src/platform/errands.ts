let open = 0;

/** An app shows only after its phone has told that another one lies over it. */
const grace = 1000;

/**
 * Runs a step that puts something over the app on the app's own wish: the camera, the gallery, the
 * phone's question for a permission. Whoever answers it has not left the app.
 */
export const asErrand = async <Result>(step: () => Promise<Result>): Promise<Result> => {
  open++;
  try {
    return await step();
  } finally {
    setTimeout(() => open--, grace);
  }
};

export const isOnErrand = () => open > 0;
