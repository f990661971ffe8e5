import { checkIsTokenValid } from './tokenClaims';

const tokenWith = (claims: object) => `e30.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`;
const customer = { 'https://corvane/app_metadata': { idpCustomerId: '7' } };

test.each([
  ['among its audiences', tokenWith({ aud: ['other', 'mobile-exp-api'], ...customer }), true],
  ['inside its audience string', tokenWith({ aud: 'https://mobile-exp-api/', ...customer }), true],
  ['but not as its audience', tokenWith({ aud: ['other'], ...customer }), false],
  [
    'but no customer in the first metadata',
    tokenWith({ aud: 'mobile-exp-api', app_metadata: { idpCustomerId: '' }, ...customer }),
    false,
  ],
  ['in a string that is no token', 'mobile-exp-api', false],
])('a token that names the back end %s', (_, token, isValid) => {
  expect(checkIsTokenValid(token)).toBe(isValid);
});
