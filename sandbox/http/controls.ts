/*
 * Defines which controls a shell can call and which arguments each one takes. `controlRoutes.ts`
 * looks up the requested name here, checks the JSON list against the tuple, and passes the parsed
 * values to the function at the same path in the world. A name without a schema is refused with
 * 404, even if such a function exists. The small schemas at the top are shared by many tuples.
 */
import { ECommunicationModalType, EOrderStatuses, REMOTE_FLAGS } from '@corvane/core/domain';
import { z } from 'zod';
import { BRANDS, brandSchema } from '../brand';
import { DAY } from '../durations';
import { exampleExperiments } from '../flags/exampleExperiments';
import { EXPERIMENTS, REMOTE_CONFIG } from '../flags/sampleFlags';
import type { World } from '../world';

const text = z.string();
/** Testers can also write a number, such as 1001, which becomes the string "1001". */
const id = z.union([z.string(), z.number()]).transform(String);
const money = z.number().min(0);
const fields = z.record(z.string(), z.unknown());
/**
 * A brand and an email address, which together name an account. Spread this at the start of a
 * tuple. `as const` keeps it a pair of known types rather than an array of unknown length.
 */
const customer = [brandSchema, z.email()] as const;
/**
 * This only checks the value, so the control still receives the original string or number. A
 * number counts as milliseconds since 1970. "tomorrow" is rejected because its time is NaN.
 */
const instant = z
  .union([z.string(), z.number()])
  .refine(
    (value) => !Number.isNaN(new Date(value).getTime()),
    'Expected an instant, such as "2026-06-10T12:00:00-05:00"',
  );

/**
 * Accepts an object whose keys are all in `names`. Names can repeat, as brands share many flags,
 * so the set drops duplicates before the list is sorted for the error message.
 */
function flagsOf(names: string[], value: z.ZodType) {
  const known = [...new Set(names)].sort();
  const unknownIn = (flags: object) => Object.keys(flags).filter((name) => !known.includes(name));
  return z.record(z.string(), value).refine((flags) => unknownIn(flags).length === 0, {
    // The message names all unknown flags at once, joined by commas: `{ a: true, b: true }` gives
    // "No flag a,b." and then the known names.
    error: ({ input }) => `No flag ${unknownIn(Object(input))}. There are: ${known.join(', ')}`,
  });
}

/**
 * Joins the flags of all brands, because `setRemoteConfig` applies to all brands. So a name that
 * only ZAQ's sample values contain is accepted, too.
 */
const remoteFlags = flagsOf(
  [
    ...REMOTE_FLAGS,
    'useV3',
    'enableBraze',
    'locationDataExpiryInterval',
    ...BRANDS.flatMap((brand) => Object.keys(REMOTE_CONFIG[brand])),
  ],
  z.union([z.boolean(), z.number(), z.string()]),
);

/**
 * Must match the type `Fault` in `faults.ts`, so change both together. `headers` can be set only
 * from code. As the object is strict, a misspelt field is rejected instead of adding a fault that
 * does something else.
 */
const fault = z.strictObject({
  times: z.int().positive().optional(),
  delayMs: z.number().min(0).optional(),
  isHeld: z.boolean().optional(),
  status: z.int().min(100).max(599).optional(),
  body: z.unknown().optional(),
  breakOff: z.enum(['before', 'after']).optional(),
  garbled: z.strictObject({ status: z.int().optional(), body: text.optional() }).optional(),
  nullMember: text.optional(),
  recordMember: text.optional(),
});

/** For the calls from a shell. The key `clock/set` stands for `sandbox.clock.set`. */
export const controlSchemas = (
  { catalog }: World,
  hasRoute: (start: string) => boolean,
): Record<string, z.ZodType<unknown[]>> => {
  // Names from both sources are needed, so that a shell can also set an experiment that the
  // samples omit.
  const experiments = BRANDS.flatMap((brand) => [
    ...Object.keys(EXPERIMENTS[brand]),
    ...Object.keys(exampleExperiments(brand, catalog)),
  ]);
  // Without this check, a misspelt route such as "GET /menuu" would add a fault that waits for a
  // request that never matches.
  const route = text.refine(hasRoute, 'No route begins so. Expected a method and a path, such as "GET /menu"');

  // Each key is also the path to the function: `clock/set` leads to `world.clock.set`. A key that
  // leads to no function passes the lookup but then fails with "is no function". A tuple's
  // optional last items can be left out, and a request without a body counts as an empty list.
  return {
    requests: z.tuple([text.optional()]),
    'clock/now': z.tuple([]),
    'clock/set': z.tuple([instant]),
    // A huge number would make the clock's date invalid, so requests would fail.
    'clock/advance': z.tuple([
      z
        .number()
        .min(0)
        .max(365 * DAY),
    ]),
    'clock/run': z.tuple([instant.optional()]),
    'faults/add': z.tuple([route, fault]),
    'faults/challenge': z.tuple([]),
    'faults/release': z.tuple([]),
    'faults/clear': z.tuple([]),
    'answers/setBare': z.tuple([z.boolean()]),
    'answers/setOther': z.tuple([z.boolean()]),
    'flags/setRemoteConfig': z.tuple([remoteFlags]),
    'flags/setExperiments': z.tuple([
      flagsOf(experiments, z.strictObject({ enabled: z.boolean(), variables: fields.optional() })),
    ]),
    'flags/tryExperiment': z.tuple([text]),
    'catalog/setUnavailable': z.tuple([text, id.optional()]),
    'catalog/setPrice': z.tuple([text, money, id.optional()]),
    'catalog/changeProduct': z.tuple([text, fields, id.optional()]),
    'catalog/removePicture': z.tuple([text]),
    'catalog/closeStore': z.tuple([id]),
    'catalog/changeStore': z.tuple([id, fields]),
    'catalog/setListed': z.tuple([id, z.boolean()]),
    'appVersion/setOutcome': z.tuple([z.enum(['current', 'updateRequired', 'regionRefused'])]),
    'appVersion/setConfig': z.tuple([fields]),
    'content/set': z.tuple([fields]),
    'content/showAlert': z.tuple([text, fields.optional()]),
    'content/showModal': z.tuple([z.enum(ECommunicationModalType)]),
    'timeSlots/fill': z.tuple([instant]),
    'timeSlots/setDelay': z.tuple([z.number().min(0)]),
    'orders/placed': z.tuple([]),
    'orders/setSpeed': z.tuple([z.number().min(0)]),
    'orders/acceptAfter': z.tuple([z.number().min(0)]),
    'orders/setStatus': z.tuple([id, z.enum(EOrderStatuses)]),
    'orders/give': z.tuple([...customer, fields.optional(), z.int().positive().optional()]),
    'gateway/enterCard': z.tuple([id.optional()]),
    'gateway/declineNext': z.tuple([text.optional()]),
    'hostedForms/failNext': z.tuple([]),
    'hostedForms/repeatNext': z.tuple([]),
    'hostedForms/addForeignFrame': z.tuple([]),
    'giftCards/balanceOf': z.tuple([brandSchema, id]),
    'giftCards/change': z.tuple([
      brandSchema,
      id,
      z.strictObject({ dollars: money.optional(), owner: z.email().optional() }),
    ]),
    'oneTimeCodes/sentTo': z.tuple([id]),
    'accounts/tokenFor': z.tuple([brandSchema, z.email().optional()]),
    'accounts/changeKeys': z.tuple([]),
    'accounts/endSessions': z.tuple([...customer]),
    'promoCodes/change': z.tuple([text, fields]),
    'offers/set': z.tuple([...customer, z.array(z.union([text, fields]))]),
    'offers/change': z.tuple([...customer, text, fields]),
    'points/change': z.tuple([...customer, fields]),
    'certificates/give': z.tuple([...customer, text, z.number().optional()]),
    'profiles/change': z.tuple([...customer, fields]),
    'teams/set': z.tuple([...customer, z.array(text)]),
    'wallets/give': z.tuple([...customer, id, fields.optional()]),
    'wallets/change': z.tuple([...customer, text, fields.nullable()]),
  };
};
