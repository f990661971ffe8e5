import { inEachBrand } from '../../../../testing/inEachBrand';

const { ZAQ } = inEachBrand<typeof import('./claimForms')>(() => require('./claimForms'));
const rules = { ...ZAQ.enterClaimNumberFormSchema.shape, ...ZAQ.enterReceiptDetailsFormSchema.shape };

test.each([
  ['claimNumber', '', 'Claim number is incomplete'],
  ['claimNumber', '12a', 'Claim number entered is not valid'],
  ['claimNumber', '12345-240315-1-1', 'Please follow the format: xxx-xxxxxx-xxxxxx-xxxx'],
  ['claimNumber', '1234-240315-12345678-12345678', undefined],
  ['storeNumber', '#12', 'Store number entered is not valid'],
  ['checkNumber', '1'.repeat(21), 'Max length is 20 digits'],
  ['total', '05', undefined],
  ['total', '0.50', undefined],
  ['total', '012', 'Sub-total / total entered is not valid'],
  ['total', '1.5', 'Sub-total / total entered is not valid'],
] as const)('%s "%s"', (field, text, message) => {
  expect(rules[field].safeParse(text).error?.issues[0]?.message).toBe(message);
});
