/*
 * Builds a whole HTML page as a string, with the brand's name and colours. The title and the name
 * are escaped here, while the body is inserted as it is, so callers use `escapeHtml` for the
 * values in it.
 */
import { BRAND_LOOKS, type Brand } from '../brand';

/**
 * Replaces each special character by its numeric code: "<b>" becomes "&#60;b&#62;". Both kinds of
 * quotes are included, so the result also fits into quoted attributes.
 */
export const escapeHtml = (text: string): string =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** `bodyHtml` isn't escaped, so escape all values in it. */
export function htmlPage(brand: Brand, title: string, bodyHtml: string): string {
  const { name, colour, onColour } = BRAND_LOOKS[brand];
  // The empty `data:,` icon keeps browsers from requesting `/favicon.ico`.
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,">
<title>${escapeHtml(`${title} – ${name}`)}</title>
<style>
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #1c1c1c; }
  header { padding: 28px 24px; background: ${colour}; color: ${onColour}; font-size: 28px; font-weight: 800; }
  main { max-width: 420px; margin: auto; padding: 8px 24px 32px; }
  label { display: block; margin: 14px 0; font-size: 14px; font-weight: 600; }
  input, button { box-sizing: border-box; width: 100%; padding: 12px; border-radius: 10px; font: 16px system-ui; }
  input { margin-top: 4px; border: 1px solid #8a8a8a; }
  button { margin-top: 8px; border: 0; background: ${colour}; color: ${onColour}; font-weight: 700; }
  a { color: inherit; font-weight: 600; }
  small { color: #5c5c5c; }
  [role=alert] { color: #b3261e; }
</style>
<header>${escapeHtml(name)}</header>
<main><h1>${escapeHtml(title)}</h1>${bodyHtml}</main>
</html>`;
}
