import Svg, { Path, type SvgProps } from 'react-native-svg';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { colors } from '../../../theme/colors/colors';
import { palette } from '../../../theme/colors/palette';

const OUTLINE =
  'M12.5 20.8C8.5 18.3 1.2 13.4 1.2 7.2a5.9 5.9 0 0 1 11.3-2.5 5.9 5.9 0 0 1 11.3 2.5c0 6.2-7.3 11.1-11.3 13.6z';

const outlineColor = byBrand({ [BRAND_IDS.Mervos]: colors.primary }, palette.common.black);

function Heart({ ink, inside, ...rest }: SvgProps & { ink: string; inside: string }) {
  return (
    <Svg width={25} height={22} viewBox="0 0 25 22" {...rest}>
      <Path d={OUTLINE} fill={inside} stroke={ink} strokeWidth={1.8} strokeLinejoin="round" />
    </Svg>
  );
}

/** A heart without filling, for what isn't a favorite. */
export const FavoriteEmptyContainer = (props: SvgProps) => (
  <Heart ink={outlineColor} inside={colors.white} {...props} />
);

/** A full heart. It replaces `FavoriteIconAnimation` when that ends, so both must have the same color. */
export const FavoritedDefaultContainer = (props: SvgProps) => (
  <Heart ink={colors.primary} inside={colors.primary} {...props} />
);

/** A grey heart, for a product that can't be a favorite yet. A press opens a tooltip with the reason. */
export const FavoriteIconForTooltip = (props: SvgProps) => (
  <Heart ink={colors.gray4} inside={colors.white} {...props} />
);
