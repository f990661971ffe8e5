import type { Brand } from '../../testing/setBuild';
import type { App, AppOptions } from './startApp';

type Fields = Record<string, unknown>;

/** Rewrites the entries of a list, but leaves a record of the same name as it is. */
export const changeEntries =
  (write: (entry: Fields) => Fields) =>
  (value: unknown): unknown =>
    Array.isArray(value) ? value.map(write) : value;

export const addEmptyFields = (empty: Fields) => changeEntries((entry) => ({ ...empty, ...entry }));

export type UnusualResponse = {
  /** What the back end sends in place of what the app expects. */
  sent: string;
  /** As in the sandbox's list of other forms. */
  forms?: Parameters<App['sandbox']['answers']['write']>;
  before?: (sandbox: App['sandbox']) => void;
  /** All of them unless given. */
  brands?: readonly Brand[];
  /** What its customer sees or pays nevertheless. Only what a page decides needs `openScreen` in place of `startApp`. */
  check: (visit: AppOptions & { brand: Brand }) => Promise<void>;
};

const BRANDS: readonly Brand[] = ['Mervos', 'ZAQ', 'Nobix'];

export function testUnusualResponses(answers: UnusualResponse[]) {
  describe.each(BRANDS)('%s: though the back end sends', (brand) => {
    const rows = answers.filter(({ brands = BRANDS }) => brands.includes(brand));
    test.each(rows)('$sent, its customer misses nothing', ({ forms = [], before, check }) =>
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
