type Lockable = ScreenOrientation & {lock?: (orientation: 'landscape') => Promise<void>};

/** Browsers turn only a page that fills the screen, and some turn none. */
export const lockLandscape = async () => {
  try {
    await document.documentElement.requestFullscreen();
    await (screen.orientation as Lockable).lock?.('landscape');
  } catch {
    // The film then fills the window as it is.
  }
};

/** A page that fills no screen turns with the phone. */
export const lockPortrait = async () => undefined;

export const unlockOrientation = async () => {
  screen.orientation?.unlock();
  if (document.fullscreenElement) {
    await document.exitFullscreen().catch(() => undefined);
  }
};
