import { BRAND_IDS, type BrandId } from '../config/brandIds';
import { mervosTable } from './en/mervos/table';
import { nobixTable } from './en/nobix/table';
import { sharedTable } from './en/shared/table';
import { zaqTable } from './en/zaq/table';
import type { StringTable } from './StringTable';

/** `DEFAULT` is the table that all brands share. */
export type Namespace = BrandId | 'DEFAULT';

/** Every build contains all of them, because some screens use another brand's texts. */
export const localeResources: { en: { [namespace in Namespace]?: StringTable } } = {
  en: {
    [BRAND_IDS.Mervos]: mervosTable,
    [BRAND_IDS.ZAQ]: zaqTable,
    [BRAND_IDS.Nobix]: nobixTable,
    DEFAULT: sharedTable,
  },
};
