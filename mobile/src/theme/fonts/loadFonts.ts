/** Does nothing on phones, whose builds contain the fonts (see `app.config.ts`). Browsers use `loadFonts.web.ts`. */
export function loadFonts(): void {}
