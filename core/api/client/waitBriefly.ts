const PATIENCE_MS = 5000;

/** Resolves with `undefined` after five seconds. The call continues, so handle its late result, too. */
export async function waitBriefly<Result>(call: PromiseLike<Result>): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLong = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), PATIENCE_MS);
  });
  try {
    return await Promise.race([call, tooLong]);
  } finally {
    clearTimeout(timer);
  }
}
