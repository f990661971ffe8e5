import { byBrand } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';
import { mervosStyles } from './mervos/namedStyles';
import { nobixStyles } from './nobix/namedStyles';
import { zaqStyles } from './zaq/namedStyles';

type SomeBrand = typeof mervosStyles | typeof zaqStyles | typeof nobixStyles;
type AnyName = keyof (typeof mervosStyles & typeof zaqStyles & typeof nobixStyles);
type StyleIn<Styles, Name> = Styles extends unknown ? (Name extends keyof Styles ? Styles[Name] : never) : never;

/** The names that every brand has, and the others as optional. */
type NamedStyles = { [Name in keyof SomeBrand]: SomeBrand[Name] } & {
  [Name in Exclude<AnyName, keyof SomeBrand>]?: StyleIn<SomeBrand, Name>;
};

/** The brand's look of an element, which a screen lays under or over its own style. A missing name adds nothing. */
export const brandedCommonStyle = byBrand<() => NamedStyles>(
  // Functions, so that the other brands' modules never run.
  { [BRAND_IDS.ZAQ]: () => zaqStyles, [BRAND_IDS.Nobix]: () => nobixStyles },
  () => mervosStyles,
)();
