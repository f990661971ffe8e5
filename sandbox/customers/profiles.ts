/*
 * Keeps one profile for each account and answers questions that span accounts, such as whether a
 * phone number is in use. A profile is created when it is first asked for and is then the same
 * object for every caller, so changes are made directly on it.
 */
import { EPromotionsOptions, type UserDetails } from '@corvane/core/domain';
import type { Brand } from '../brand';
import type { Clock } from '../clock';
import { DAY, isoOf } from '../durations';
import type { Account, Accounts } from '../identity/accounts';
import { perAccount, SAMPLE_CUSTOMER_EMAIL } from './perAccount';

const PHONES: Record<string, string> = {
  [SAMPLE_CUSTOMER_EMAIL]: '(312) 555-0142',
  'jo@example.com': '(312) 555-0177',
};

/** Makes phone numbers in different formats comparable. */
export const digitsOf = (phone: string) => phone.replace(/\D/g, '');

export function createProfiles(clock: Clock, accounts: Accounts) {
  const profileOf = perAccount(({ id, brand, email, firstName, lastName }, isSample): UserDetails => {
    // The sample customer joined 400 days ago, and others join at the moment their profile is
    // first needed.
    const createdDate = isoOf(clock.now() - (isSample ? 400 * DAY : 0));
    const number = PHONES[email];
    return {
      customerId: id,
      email,
      firstName,
      lastName,
      createdDate,
      phones: number ? [{ number, isPreferred: true }] : [],
      preferences: {},
      references: ['OMS', 'LMS'].map((type) => ({ type, id: `${type.toLowerCase()}-${id}` })),
      segments: [],
      ...(isSample && {
        birthDate: brand === 'NOBIX' ? '04/17/1991' : '04-17',
        preferences: { postalCode: '60614', marketing: [{ type: EPromotionsOptions.EMAIL }] },
        termsAndConditions: { isAccepted: true, acceptedTime: createdDate, version: '1', type: 'MOBILE' },
      }),
    };
  });

  return {
    profileOf,
    // Looks only at accounts of the same brand and skips the asker by object identity. Digits are
    // compared, so '(312) 555-0142' equals '3125550142'.
    isPhoneTaken: (asker: Account, phone: string): boolean =>
      accounts
        .allOf(asker.brand)
        .some(
          (other) =>
            other !== asker && profileOf(other).phones?.some(({ number }) => digitsOf(number) === digitsOf(phone)),
        ),
    subscribeToEmails(account: Account): void {
      const profile = profileOf(account);
      // Dropping an existing EMAIL entry before adding one keeps repeated calls from listing it
      // twice.
      const others =
        profile.preferences?.marketing?.filter((channel) => Object(channel).type !== EPromotionsOptions.EMAIL) ?? [];
      profile.preferences = { ...profile.preferences, marketing: [...others, { type: EPromotionsOptions.EMAIL }] };
    },
    change(brand: Brand, email: string, change: UserDetails): void {
      Object.assign(profileOf(accounts.named(brand, email)), change);
    },
  };
}
