/** In browsers, the app makes no copy of the photo. */
export function deleteCachedPhoto() {}
