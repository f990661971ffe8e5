/**
 * Texts in nested sections. Don't change their spaces or apostrophes. Some texts end with a space before a link, and
 * tests expect the exact texts.
 */
export type StringTable = { readonly [key: string]: string | StringTable };

/** Returns the text at a path such as "checkout.form.email.label", or `undefined` if there is no text. */
export function getTextByPath(table: StringTable | undefined, keyPath: string): string | undefined {
  let node: StringTable | string | undefined = table;
  for (const key of keyPath.split('.')) {
    node = typeof node === 'object' && Object.hasOwn(node, key) ? node[key] : undefined;
  }
  return typeof node === 'string' ? node : undefined;
}
