const literal = (value: unknown) => JSON.stringify(value);

/** Runs `body` only on these origins. Avoids functions such as `includes`, which a foreign page could replace. */
export const onlyOn = (origins: readonly string[], body: string) => `(function () {
  if (${origins.map((origin) => `location.origin !== ${literal(origin)}`).join(' && ')}) return;
  ${body}
})();
true;`; // iOS needs the `true` at the end of the script.
