const literal = (value: unknown) => JSON.stringify(value);

/**
 * Returns a script for a web view that runs `body` only on pages from these origins. The web view injects the script
 * into every page that it loads, and the script may contain the customer's data. So the check only uses `location`,
 * which no page can replace. If it called a function such as `indexOf`, a foreign page could replace this function and
 * read the data. iOS needs the `true` at the end.
 */
export const onlyOn = (origins: readonly string[], body: string) => `(function () {
  if (${origins.map((origin) => `location.origin !== ${literal(origin)}`).join(' && ')}) return;
  ${body}
})();
true;`;
