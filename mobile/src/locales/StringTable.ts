/**
 * A tree of sections with texts. The app shows each text exactly as the table contains it, so keep its spaces and its
 * kind of apostrophe.
 */
export type StringTable = { readonly [key: string]: string | StringTable };

/**
 * Returns the text at a key path such as "checkout.form.email.label". Returns `undefined` if the path leads to a
 * section, or to nothing at all.
 */
export function getTextByPath(table: StringTable | undefined, keyPath: string): string | undefined {
  let node: StringTable | string | undefined = table;
  for (const key of keyPath.split('.')) {
    node = typeof node === 'object' && Object.hasOwn(node, key) ? node[key] : undefined;
  }
  return typeof node === 'string' ? node : undefined;
}
