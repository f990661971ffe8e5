/** A link that the customer shares with other people, with a title and a message. */
export type SharedLink = { title: string; message: string; link: string };
