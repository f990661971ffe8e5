import type { Brand } from '../../testing/setBuild';
import type { App, AppOptions } from './startApp';

type Fields = Record<string, unknown>;

/** Returns a function that changes the entries of a list, and returns any other value unchanged. */
export const changeEntries =
  (write: (entry: Fields) => Fields) =>
  (value: unknown): unknown =>
    Array.isArray(value) ? value.map(write) : value;

/** Adds fields such as `{ products: [] }` to each entry of a list. Existing fields stay unchanged. */
export const addEmptyFields = (empty: Fields) => changeEntries((entry) => ({ ...empty, ...entry }));

/** Real servers may send this response, but the sandbox by default doesn't. */
export type UnusualResponseCase = {
  /** What the back end sends, in words, for the test's title. */
  sent: string;
  /** The arguments for `sandbox.answers.write`, which changes the sandbox's responses. */
  forms?: Parameters<App['sandbox']['answers']['write']>;
  before?: (sandbox: App['sandbox']) => void;
  /** By default, all brands. */
  brands?: readonly Brand[];
  /** Must start the app with these options, and fail if the app doesn't handle the response. */
  check: (visit: AppOptions & { brand: Brand }) => Promise<void>;
};

const BRANDS: readonly Brand[] = ['Mervos', 'ZAQ', 'Nobix'];

export function testUnusualResponses(answers: UnusualResponseCase[]) {
  describe.each(BRANDS)('%s works if the back end sends', (brand) => {
    const rows = answers.filter(({ brands = BRANDS }) => brands.includes(brand));
    test.each(rows)('$sent', ({ forms = [], before, check }) =>
      check({
        brand,
        signedIn: true,
        restaurant: true,
        before(sandbox) {
          sandbox.answers.write(...forms);
          before?.(sandbox);
        },
      }),
    );
  });
}
