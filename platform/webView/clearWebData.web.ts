/** Does nothing in browsers, because a page can't delete the data of other sites. */
export const clearWebData = async (): Promise<void> => {};
