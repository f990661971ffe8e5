export const openSettings = (): Promise<void> => Promise.reject(new Error("A page cannot open the browser's settings"));
