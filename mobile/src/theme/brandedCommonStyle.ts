import { byBrand } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';
import { mervosStyles } from './mervos/namedStyles';
import { nobixStyles } from './nobix/namedStyles';
import { zaqStyles } from './zaq/namedStyles';

type SomeBrand = typeof mervosStyles | typeof zaqStyles | typeof nobixStyles;
type AnyName = keyof (typeof mervosStyles & typeof zaqStyles & typeof nobixStyles);
type StyleIn<Styles, Name> = Styles extends unknown ? (Name extends keyof Styles ? Styles[Name] : never) : never;

/** The type of `brandedCommonStyle`. Styles that only some brands have are optional. */
type NamedStyles = { [Name in keyof SomeBrand]: SomeBrand[Name] } & {
  [Name in Exclude<AnyName, keyof SomeBrand>]?: StyleIn<SomeBrand, Name>;
};

/**
 * The named styles of this build's brand, such as `mainTitle`. Each brand has its own set, so the same name can look
 * different.
 */
export const brandedCommonStyle = byBrand<() => NamedStyles>(
  // Wrap the styles in functions, so that only this brand's style file runs. Metro runs an imported file when the code
  // first uses it.
  { [BRAND_IDS.ZAQ]: () => zaqStyles, [BRAND_IDS.Nobix]: () => nobixStyles },
  () => mervosStyles,
)();
