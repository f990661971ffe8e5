/** Sections down to texts. A text is stored exactly as shown: blanks at its ends and the kind of apostrophe count. */
export type StringTable = { readonly [key: string]: string | StringTable };

/** The text at a key path such as "checkout.form.email.label"; none where the path names a section or nothing. */
export function getTextByPath(table: StringTable | undefined, keyPath: string): string | undefined {
  let node: StringTable | string | undefined = table;
  for (const key of keyPath.split('.')) {
    node = typeof node === 'object' && Object.hasOwn(node, key) ? node[key] : undefined;
  }
  return typeof node === 'string' ? node : undefined;
}
