/** A browser lets no page delete another site's data. */
export const clearWebData = async (): Promise<void> => {};
