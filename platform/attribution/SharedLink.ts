export type SharedLink = { title: string; message: string; link: string };
