/*
 * Checks the claim form rules field by field: first which message a text gets, then how accepted
 * text is cleaned up.
 */
import { inEachBrand } from '../../../../testing/inEachBrand';

/**
 * The module builds its messages while loading, so it is required inside the callback rather than
 * imported at the top.
 */
const { ZAQ } = inEachBrand<typeof import('./claimForms')>(() => require('./claimForms'));
/**
 * The two forms share no field name, so merging their shapes loses no rule.
 */
const rules = { ...ZAQ.enterClaimNumberFormSchema.shape, ...ZAQ.enterReceiptDetailsFormSchema.shape };

// An undefined message means that the text is accepted. The 21 digits are one more than allowed.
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

test.each([
  ['claimNumber', '1234–240315—1−1 ', '1234-240315-1-1'],
  ['checkNumber', '12 ', '12'],
  ['total', '12,34', '12.34'],
  ['total', '$5 ', '5'],
] as const)('%s "%s" is read as "%s"', (field, text, meant) => {
  expect(rules[field].parse(text)).toBe(meant);
});
