import { z } from 'zod';

const ownSamples = z.enum(['MERVOS', 'ZAQ', 'NOBIX']);

/** The ids of the brands that have their own sample menu, restaurants and offers. */
export const BRANDS = ownSamples.options;

/** A brand's id in the sandbox, such as 'MERVOS'. The `Brand` in `testing/setBuild.ts` is a name, such as 'Mervos'. */
export type Brand = (typeof BRANDS)[number];

/** Maps brands without sample data to the brand whose data they use. Add such a new brand here: `{ TASTY: 'ZAQ' }`. */
export const BORROWED_SAMPLES: Partial<Record<string, Brand>> = {};

/**
 * The schema of a brand's id. If a new brand uses another brand's sample data, the schema returns the other brand's id.
 */
export const brandSchema = z.preprocess((id) => BORROWED_SAMPLES[String(id)] ?? id, ownSamples);

/** The brands' names and colors, as customers see them. `onColour` is for texts on a background in `colour`. */
export const BRAND_LOOKS: Record<Brand, { name: string; colour: string; onColour: string }> = {
  MERVOS: { name: "Mervo's", colour: '#981B32', onColour: '#FFFFFF' },
  ZAQ: { name: 'ZAQ', colour: '#FFC600', onColour: '#000000' },
  NOBIX: { name: 'Nobix', colour: '#E40046', onColour: '#FFFFFF' },
};
