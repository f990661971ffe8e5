const literal = (value: unknown) => JSON.stringify(value);

/**
 * Returns a script that runs `body` only on these origins. The check avoids functions such as `includes`, which a
 * foreign page could replace.
 */
export const onlyOn = (origins: readonly string[], body: string) => `(function () {
  if (${origins.map((origin) => `location.origin !== ${literal(origin)}`).join(' && ')}) return;
  ${body}
})();
true;`; // iOS needs the `true` at the end of the script.
