const literal = (value: unknown) => JSON.stringify(value);

/**
 * Returns a script that runs `body` only on pages from these origins. The check must not call functions, because a
 * foreign page could replace them.
 */
export const onlyOn = (origins: readonly string[], body: string) => `(function () {
  if (${origins.map((origin) => `location.origin !== ${literal(origin)}`).join(' && ')}) return;
  ${body}
})();
true;`; // iOS needs the `true` at the end of the script.
