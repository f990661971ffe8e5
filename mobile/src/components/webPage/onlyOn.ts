const literal = (value: unknown) => JSON.stringify(value);

/**
 * A script for a web view that does nothing outside these origins. The view runs it in every page that it loads, and a
 * foreign page can read all of it, with the customer's data, through any function that the page has replaced and the
 * script calls, such as `URL` or `indexOf`. So it only compares `location`, which no page can replace. The closing `true`
 * is what iOS expects.
 */
export const onlyOn = (origins: readonly string[], body: string) => `(function () {
  if (${origins.map((origin) => `location.origin !== ${literal(origin)}`).join(' && ')}) return;
  ${body}
})();
true;`;
