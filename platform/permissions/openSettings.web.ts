/** Always rejects, because a page can't open the browser's settings. */
export const openSettings = (): Promise<void> => Promise.reject(new Error("A page cannot open the browser's settings"));
