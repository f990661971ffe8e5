/** Don't change spaces or apostrophes: some texts end with a space before a link, and tests expect the exact texts. */
export type StringTable = { readonly [key: string]: string | StringTable };

/** `keyPath` is a path such as "checkout.form.email.label". */
export function getTextByPath(table: StringTable | undefined, keyPath: string): string | undefined {
  let node: StringTable | string | undefined = table;
  for (const key of keyPath.split('.')) {
    node = typeof node === 'object' && Object.hasOwn(node, key) ? node[key] : undefined;
  }
  return typeof node === 'string' ? node : undefined;
}
