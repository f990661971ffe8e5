import type { ZodType } from 'zod';
import { inEachBrand } from '../../../../testing/inEachBrand';

const brands = inEachBrand<typeof import('./customerInfo')>(() => require('./customerInfo'));

const firstMessage = (schema: ZodType, values: object) => schema.safeParse(values).error?.issues[0]?.message;

const GUEST = { firstName: 'Kim', lastName: 'Lee', phoneNumber: '(312) 555-0199', email: 'kim@example.com' };
const BAD_PHONE = 'Please enter a valid 10-digit mobile number';

it.each([
  [{ firstName: "Mary-Jo d’Arc O'Neil", instructions: 'x'.repeat(255) }, undefined],
  [{ firstName: 'José', lastName: 'Müller-St. James' }, undefined],
  [{ firstName: '明', lastName: 'Συμεών Jr.' }, undefined],
  [{ firstName: ` ${'a'.repeat(70)} ` }, undefined],
  [{ firstName: '   ' }, 'First Name is incomplete'],
  [{ lastName: undefined }, 'Last Name is incomplete'],
  [{ lastName: 'L33' }, 'Last Name cannot contain non-alphabetic characters'],
  [{ firstName: `${'a'.repeat(70)}1` }, 'Max length is 70 characters'],
  [{ phoneNumber: '' }, 'Phone Number is incomplete'],
  [{ phoneNumber: '(312) 555-019' }, BAD_PHONE],
  [{ phoneNumber: '(131) 255-5019' }, BAD_PHONE],
  [{ phoneNumber: '+44 20 7946 0958' }, BAD_PHONE],
  [{ email: '' }, 'Email is incomplete'],
  [{ email: ' kim@example.com ' }, undefined],
  [{ email: 'kim@example' }, 'Incorrect email'],
  [{ email: 'k'.repeat(257) }, 'Max length is 256 characters'],
  [{ instructions: 'x'.repeat(256) }, 'Max length is 255 characters'],
])('a guest with %j is told: %s', (change, message) => {
  expect(firstMessage(brands.Nobix.customerInfoSchema(), { ...GUEST, ...change })).toBe(message);
});

it('a member is not asked for an e-mail address, nor for other names and numbers than the stored ones', () => {
  const stored = { firstName: 'X Æ A-12', lastName: '5', phoneNumber: '+442079460958', email: '' };
  const schema = brands.Mervos.memberInfoSchema(stored);
  expect(firstMessage(schema, stored)).toBeUndefined();
  expect(firstMessage(schema, { ...stored, lastName: '6' })).toBe('Last Name cannot contain non-alphabetic characters');
});

it.each([
  ['Mervos', 'phoneNumber next, email done'],
  ['ZAQ', 'email next, phoneNumber done'],
] as const)('the return key leads through the fields of %s to %s', (brand, end) => {
  const keys = brands[brand].customerInfoInputs(true).map(({ name, returnKeyType }) => `${name} ${returnKeyType}`);
  expect(keys.join(', ')).toBe(`firstName next, lastName next, ${end}`);
  expect(brands[brand].customerInfoInputs(false).some(({ isSubmitHandle }) => isSubmitHandle)).toBe(false);
});
