/*
 * Runs the Nobix schema from `createProfileSchema` against a table of values, against stored ZIP
 * codes and against a failing name check. Those tests start a signed-in app first, so that the
 * requests for names and ZIP codes go to the sandbox, which answers and records them. The last
 * test needs no app: it drives `cacheTest` directly with promises that it resolves by hand.
 */
import { startApp } from '../../../../testing/startApp';
import { cacheTest } from './cacheTest';

const VALID = { firstName: 'Ann', lastName: 'Lee', phone: '(312) 555-0100', zipCode: '', email: '', birthDate: '' };

/**
 * Two of these values would fail as new input: the first name contains digits, as the refused 'R2'
 * does, and the birth date makes the customer 11. Their cases pass because they equal the stored
 * values.
 */
const STORED = { firstName: 'X Æ A-12', lastName: 'Lee', phone: '', birthDate: '01/02/2015' };

// On the test's phone, today is 11 June 2026. Customers born after 11 June 2008 are too young.
const CASES: [field: keyof typeof VALID, value: string, message?: RegExp][] = [
  ['firstName', 'Mary-Jo O’Neil'],
  ['firstName', '  ', /First Name is incomplete/],
  ['firstName', 'José'],
  ['firstName', 'X Æ A-12'],
  ['firstName', 'R2', /First Name cannot contain/],
  ['lastName', 'Darn', /different name/],
  ['phone', '(312) 555-010', /10-digit/],
  ['zipCode', '60614 '],
  ['zipCode', '00012', /valid 5-digit/],
  ['zipCode', '00012-1234'],
  ['zipCode', '6061', /Zip Code is invalid/],
  ['zipCode', '6061a', /Numeric characters only/],
  ['birthDate', '06/11/2008'],
  ['birthDate', '06-11-2008'],
  ['birthDate', '06/12/2008', /18 years/],
  ['birthDate', 'soon', /18 years/],
  ['birthDate', '01/02/2015'],
];

test('Nobix validates each field of the profile, and sends only well-formed, changed names to the back end', async () => {
  const { dispatch, sandbox } = await startApp({ brand: 'Nobix', signedIn: true });
  // The rules read the brand once, while their module loads, so they are loaded after `startApp`
  // has set it.
  const schema = jest
    .requireActual<typeof import('./profileRules')>('./profileRules')
    .createProfileSchema(dispatch, STORED);

  // '00012' has five characters and is looked up, but '00012-1234' has ten and passes on its
  // pattern alone.
  for (const [field, value, message] of CASES) {
    const { error } = await schema.safeParseAsync({ ...VALID, [field]: value });
    // Without a `message`, the expected entry is undefined, so an issue of any kind fails the
    // case. The value is included to name the case in the failure output.
    expect([value, error?.issues[0]?.message]).toEqual([value, message && expect.stringMatching(message)]);
  }
  // One call each for Mary-Jo, José, Ann and Darn. Names that are already in the profile aren't checked.
  expect(sandbox.requests('POST /customer/account/customerNameValidation')).toHaveLength(4);
});

// 'SW1A 1AA' breaks the digit pattern, and '00012' would fail the lookup. Both sides of the
// comparison are trimmed, so '00012 ' still counts as stored.
test.each(['SW1A 1AA', '00012 '])('at Nobix the stored ZIP code "%s" blocks no other change', async (zipCode) => {
  const { dispatch } = await startApp({ brand: 'Nobix', signedIn: true });
  const schema = jest
    .requireActual<typeof import('./profileRules')>('./profileRules')
    .createProfileSchema(dispatch, { ...STORED, zipCode });
  const accepts = async (typed: string) => (await schema.safeParseAsync({ ...VALID, zipCode: typed })).success;
  expect([await accepts(zipCode), await accepts('SW1A 1AB')]).toEqual([true, false]);
});

test('a name that could not be checked shows another message, and is checked again', async () => {
  const { dispatch, sandbox } = await startApp({ brand: 'Nobix', signedIn: true });
  const schema = jest
    .requireActual<typeof import('./profileRules')>('./profileRules')
    .createProfileSchema(dispatch, STORED);
  const problemOf = async () => (await schema.safeParseAsync(VALID)).error?.issues[0]?.message;

  sandbox.faults.add('POST /customer/account/customerNameValidation', { status: 503 });
  // The 503 leaves the answer undefined, which counts as unchecked and not as profane. The second
  // call passes only if `cacheTest` hasn't kept that answer.
  expect(await problemOf()).toMatch(/couldn’t check/);
  expect(await problemOf()).toBeUndefined();
});

test("a stale response for an older value doesn't count for the newer one", async () => {
  const answer: Record<string, (isAccepted: boolean) => void> = {};
  const check = cacheTest((value) => new Promise((resolve) => Object.assign(answer, { [value]: resolve })));

  // Both checks start before either is answered, and the older one is answered last. The final
  // call gets no new answer, so its false has to come from the cache.
  const checks = [check('Dar'), check('Darn')];
  answer.Darn?.(false);
  answer.Dar?.(true);
  await Promise.all(checks);
  expect(await check('Darn')).toBe(false);
});
