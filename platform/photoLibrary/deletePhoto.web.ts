/** Does nothing in browsers, which keep the photo in memory and not in a file. */
export function deletePhoto() {}
