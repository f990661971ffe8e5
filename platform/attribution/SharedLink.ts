/** A link that the customer shares, with a title and a message. */
export type SharedLink = { title: string; message: string; link: string };
