/*
 * Sends and checks one-time codes for phone numbers, and tells whether a number can belong to the
 * customer. The codes live in one map that sending fills and a successful check empties. No
 * message leaves the sandbox and no response contains the code, so `sentTo` is the way to read it.
 */
import { randomInt } from 'node:crypto';
import { EMfaCodeSendAs, EPhoneCountryCode } from '@corvane/core/domain';
import { z } from 'zod';
import type { Clock } from '../clock';
import { MINUTE } from '../durations';
import type { AddEndpoint } from '../http/backEnd';
import { Refusal } from '../http/Refusal';
import type { createProfiles } from './profiles';
import { digitsOf } from './profiles';

const CODE_LIFETIME = 5 * MINUTE;

export function createOneTimeCodes(clock: Clock) {
  // Keyed by the digits alone, so the format of a number doesn't matter. A new code replaces the
  // previous one for that number.
  const sent = new Map<string, { code: string; expiresAt: number }>();
  return {
    /** The last code that was sent to this number, unless the code was already used. */
    sentTo: (phone: string) => sent.get(digitsOf(phone))?.code,
    send(phone: string): void {
      // The upper bound of `randomInt` is exclusive, so codes run from 100000 to 999999 and always
      // have six digits.
      sent.set(digitsOf(phone), {
        code: String(randomInt(100_000, 1_000_000)),
        expiresAt: clock.now() + CODE_LIFETIME,
      });
    },
    verify(phone: string, code: string): void {
      const expected = sent.get(digitsOf(phone));
      // A number without a code gives undefined here, so it gets the same answer as a wrong guess.
      // The stored code stays valid after a wrong guess.
      if (expected?.code !== code) throw new Refusal(400, 'INVALID_OTP', 'The code is not correct');
      // An expired code is not deleted, so it keeps being reported as expired until another one is
      // sent.
      if (clock.now() >= expected.expiresAt)
        throw new Refusal(400, 'VERIFICATION_CODE_EXPIRED', 'The code has expired');
      sent.delete(digitsOf(phone));
    },
  };
}

export function addPhoneRoutes(
  endpoint: AddEndpoint,
  codes: ReturnType<typeof createOneTimeCodes>,
  profiles: ReturnType<typeof createProfiles>,
): void {
  const countryCode = z.enum(EPhoneCountryCode);
  const phoneNumber = z.strictObject({ countryCode, number: z.string().regex(/^\d{10}$/) });
  const customer = z.strictObject({ firstName: z.string(), lastName: z.string(), email: z.string() });

  endpoint(
    'POST /customer/account/customer-verification',
    { body: z.strictObject({ phoneNumber: z.string(), countryCode }), signedIn: true },
    // Area codes that begin with 0 or 1 don't exist.
    ({ account, body }) => ({
      isValid: /^[2-9]\d{9}$/.test(digitsOf(body.phoneNumber)) && !profiles.isPhoneTaken(account, body.phoneNumber),
    }),
  );

  endpoint(
    'POST /notification/mfa-send-otp',
    { body: z.strictObject({ customer, phoneNumber, type: z.enum(EMfaCodeSendAs) }), signedIn: true },
    ({ body }) => codes.send(body.phoneNumber.number),
  );

  endpoint(
    'POST /notification/mfa-verify-otp',
    { body: z.strictObject({ phoneNumber, otp: z.string() }), signedIn: true },
    ({ body }) => codes.verify(body.phoneNumber.number, body.otp),
  );
}
