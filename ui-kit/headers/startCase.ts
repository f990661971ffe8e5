const WORD = /\p{Lu}+(?!\p{Ll})|\p{Lu}?\p{Ll}+|\p{L}+|\d+/gu;

/** "sign-out" and "signOut" become "Sign Out". Removes accents and punctuation. */
export function startCase(text = ''): string {
  const plain = text.normalize('NFD').replace(/['’]|\p{M}/gu, '');
  return (plain.match(WORD) ?? []).map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(' ');
}
