/** A browser keeps no opened file within the app's reach. */
export const forgetOpenedFiles = () => undefined;
export const forgetTakenPhotos = () => undefined;
