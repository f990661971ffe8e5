/*
 * Describes the bag that the app sends for pricing or as an order: lines, their modifiers and
 * child lines, discounts and the address. The strict objects reject unknown fields. `lineFields`
 * and `bagFields` are plain objects, so that other schemas can spread them and add their own
 * fields.
 */
import {
  EOrderOption,
  ETallyDiscountProvidedType,
  ETallyDiscountType,
  mapContactFields,
  PriceType,
} from '@corvane/core/domain';
import { z } from 'zod';

const text = z.string().optional();
const lineItemId = z.int().optional();

// Also list fields that the sandbox doesn't use, because a strict object rejects all others.
const modifier = z.strictObject({
  productId: z.string(),
  quantity: z.int().min(0).max(99),
  price: z.number().optional(),
  sizeGroupId: text,
  actionCode: text,
  displayName: text,
  modifierGroupId: text,
  menuId: text,
  lineItemId,
  // A getter, because `modifierGroup` is declared further down and refers back to `modifier`.
  // Reading it right here would fail. Groups and modifiers can therefore nest to any depth.
  get modifierGroups() {
    return z.array(modifierGroup).optional();
  },
});

const modifierGroup = z.strictObject({
  productId: z.string(),
  description: text,
  sizeGroupId: text,
  get modifiers() {
    return z.array(modifier).optional();
  },
});

export const modifierGroupsSchema = z.array(modifierGroup).optional();

const lineFields = {
  productId: z.string(),
  quantity: z.int().min(1).max(999),
  price: z.number().nonnegative(),
  priceType: z.enum(PriceType).optional(),
  modifierGroups: modifierGroupsSchema,
  description: text,
  menuId: text,
  note: text,
  udpRecommendationId: text,
  discounts: z.array(z.unknown()).optional(),
};

/**
 * The empty tuple accepts only an empty list, so child lines can't have children of their own.
 * Their ids are optional.
 */
const childLine = z.strictObject({ ...lineFields, lineItemId, childItems: z.tuple([]).optional() });

/**
 * Ids must differ among the top-level lines, and those of child lines aren't compared. With the
 * ids 1, 1 and 2, the set has two entries for three lines, so the bag is rejected.
 */
export const linesSchema = z
  .array(z.strictObject({ ...lineFields, lineItemId: z.int(), childItems: z.array(childLine).optional() }))
  .min(1)
  .max(200)
  .refine((lines) => new Set(lines.map((line) => line.lineItemId)).size === lines.length, 'Line ids must differ');

export type SentLine = z.infer<typeof linesSchema>[number];

const discountDetail = z.strictObject({
  type: z.enum(ETallyDiscountProvidedType),
  code: z.string(),
  name: text,
  externalProductId: text,
  promocode: text,
  appliedItems: z.array(z.strictObject({ lineItemId: z.int(), menuItemId: z.string(), quantity: z.int() })).optional(),
});

export const deviceInfoSchema = z.strictObject({ deviceId: z.string() });

/** The fields that a pricing request and an order have in common. */
export const bagFields = {
  locationId: z.string().min(1),
  fulfillmentType: z.enum(EOrderOption),
  isAsap: z.boolean(),
  requestedDateTime: z.iso.datetime({ offset: true }).optional(),
  ...mapContactFields(() => text),
  customerId: text,
  products: linesSchema,
  instructions: z.array(z.string()).optional(),
  discounts: z
    .strictObject({ discountType: z.enum(ETallyDiscountType), discountDetails: z.array(discountDetail).optional() })
    .optional(),
  deliveryAddress: z
    .strictObject({
      line1: z.string().min(1),
      line2: text,
      businessName: text,
      city: z.string().min(1),
      countryCode: text,
      stateProvinceCode: text,
      postalCode: text,
      coordinates: z.strictObject({ lat: z.number(), lon: z.number() }).optional(),
    })
    .optional(),
};

/**
 * Wraps the plain fields in an object type, because `z.infer` needs a schema.
 */
export type SentBag = z.infer<z.ZodObject<typeof bagFields>>;
