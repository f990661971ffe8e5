/** Does nothing in browsers, where the app makes no copy of the photo. */
export function deleteCachedPhoto() {}
