/** A page can't clear the browser's cache. */
export const clearPictureCache = async (): Promise<boolean> => false;
