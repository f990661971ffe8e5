import { byBrand } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';
import { mervosStyles } from './mervos/namedStyles';
import { nobixStyles } from './nobix/namedStyles';
import { zaqStyles } from './zaq/namedStyles';

type SomeBrand = typeof mervosStyles | typeof zaqStyles | typeof nobixStyles;
type AnyName = keyof (typeof mervosStyles & typeof zaqStyles & typeof nobixStyles);
type StyleIn<Styles, Name> = Styles extends unknown ? (Name extends keyof Styles ? Styles[Name] : never) : never;

/** Styles that only some brands have are optional. */
type NamedStyles = { [Name in keyof SomeBrand]: SomeBrand[Name] } & {
  [Name in Exclude<AnyName, keyof SomeBrand>]?: StyleIn<SomeBrand, Name>;
};

/** Such as `mainTitle`. The same name can look different in each brand. */
export const brandedCommonStyle = byBrand<() => NamedStyles>(
  // Metro runs an imported file when the code first uses it, so only this brand's styles are created.
  { [BRAND_IDS.ZAQ]: () => zaqStyles, [BRAND_IDS.Nobix]: () => nobixStyles },
  () => mervosStyles,
)();
