/** Phones have the fonts built in (see `app.config.ts`); only the browser has to fetch them. */
export function loadFonts(): void {}
