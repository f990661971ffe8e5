import { z } from 'zod';

const ownSamples = z.enum(['MERVOS', 'ZAQ', 'NOBIX']);

/** These brands have their own sample menu, restaurants and offers. */
export const BRANDS = ownSamples.options;

/** Such as 'MERVOS'. The `Brand` in `testing/setBuild.ts` is a name, such as 'Mervos'. */
export type Brand = (typeof BRANDS)[number];

/** Add a new brand here if it uses another brand's sample data: `{ TASTY: 'ZAQ' }`. */
export const BORROWED_SAMPLES: Partial<Record<string, Brand>> = {};

/** Converts the id of a brand in `BORROWED_SAMPLES` to that of the brand whose data it uses. */
export const brandSchema = z.preprocess((id) => BORROWED_SAMPLES[String(id)] ?? id, ownSamples);

/** `onColour` is for texts on a background in `colour`. */
export const BRAND_LOOKS: Record<Brand, { name: string; colour: string; onColour: string }> = {
  MERVOS: { name: "Mervo's", colour: '#981B32', onColour: '#FFFFFF' },
  ZAQ: { name: 'ZAQ', colour: '#FFC600', onColour: '#000000' },
  NOBIX: { name: 'Nobix', colour: '#E40046', onColour: '#FFFFFF' },
};
