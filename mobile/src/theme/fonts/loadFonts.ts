/** A phone's build contains the fonts (see `app.config.ts`). */
export function loadFonts(): void {}
