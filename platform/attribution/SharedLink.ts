/** What `shareLink` shares: a deep link with a title and a message. */
export type SharedLink = { title: string; message: string; link: string };
