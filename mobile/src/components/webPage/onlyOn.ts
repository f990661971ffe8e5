const literal = (value: unknown) => JSON.stringify(value);

/**
 * Returns a script for a web view that only runs on these origins. The web view runs it in every page that it loads. A
 * foreign page could read the script, with the customer's data in it, through a function that the page has replaced,
 * such as `URL` or `indexOf`. So the check only compares `location`, which no page can replace. iOS needs the `true` at
 * the end.
 */
export const onlyOn = (origins: readonly string[], body: string) => `(function () {
  if (${origins.map((origin) => `location.origin !== ${literal(origin)}`).join(' && ')}) return;
  ${body}
})();
true;`;
