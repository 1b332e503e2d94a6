/** A browser asks by itself when a file or the camera is used. */
export const handlePermissions = async () => undefined;
export const askForStorage = async () => true;
