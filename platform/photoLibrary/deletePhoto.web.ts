/** Does nothing, because a browser forgets the photo when the page closes. */
export function deletePhoto() {}
