/** A browser keeps a photo only for as long as the page is open. */
export function deletePhoto() {}
