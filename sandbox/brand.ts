import { z } from 'zod';

export const brandSchema = z.enum(['MERVOS', 'ZAQ', 'NOBIX']);

export type Brand = z.infer<typeof brandSchema>;

export const BRANDS = brandSchema.options;

export const BRAND_LOOKS: Record<Brand, { name: string; colour: string; onColour: string }> = {
  MERVOS: { name: "Mervo's", colour: '#981B32', onColour: '#FFFFFF' },
  ZAQ: { name: 'ZAQ', colour: '#FFC600', onColour: '#000000' },
  NOBIX: { name: 'Nobix', colour: '#E40046', onColour: '#FFFFFF' },
};
