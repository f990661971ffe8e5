/** On phones, deletes the data of sites shown in web views. Browsers don't allow this, so nothing happens here. */
export const clearWebData = async (): Promise<void> => {};
