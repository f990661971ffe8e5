import { Icon, PromotionBadge, Touchable } from '@corvane/ui-kit';
import { type ImageStyle, StyleSheet, View } from 'react-native';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_IMAGE_WITH_BACKGROUND } from '../../../config/features/menu';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { ImageWithBackground } from './ImageWithBackground';

type Props = {
  image?: string;
  /** Called for a press on the share icon, not on the picture. */
  onPress: () => void;
  hideShareIcon?: boolean;
  isProductDiscounted?: boolean;
};

export function ProductImageWithActions({ image, onPress, hideShareIcon, isProductDiscounted }: Props) {
  const canShare = useAppSelector(
    (state) =>
      (select.applicationConfig.configSelector(state).enableSocialSharing ?? true) &&
      select.applicationConfig.isBranchIOEnabled(state),
  );

  return (
    <View style={styles.block}>
      <ImageWithBackground
        fadesIn
        uri={image}
        resizeMode="contain"
        testID="productImage"
        style={styles.picture}
        backgroundStyle={isBrandIn(BRANDS_WITH_IMAGE_WITH_BACKGROUND) ? styles.backdrop : undefined}
      />
      {isProductDiscounted ? (
        <PromotionBadge
          text={t('menu.productDetails.discount')}
          badgeColor="secondary.light"
          containerStyle={styles.badge}
        />
      ) : null}
      {canShare && !hideShareIcon ? (
        <Touchable
          aria-label={t('menu.productDetails.share')}
          hitSlop={10}
          onPress={() => onPress()}
          style={styles.share}
        >
          <Icon name="share" size={25} color="common.black" />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 10 },
  picture: byBrand<ImageStyle>(
    { [BRAND_IDS.ZAQ]: { height: 270, width: '85%' }, [BRAND_IDS.Nobix]: { height: 281, width: '100%' } },
    { height: 270, width: '100%' },
  ),
  // Cancels the parent's horizontal padding, so that the background is as wide as the page.
  backdrop: { position: 'absolute', left: -20, right: -20, bottom: 0, height: 120, backgroundColor: palette.grey[1] },
  badge: { position: 'absolute', top: 0, left: 0 },
  share: { position: 'absolute', top: 12, right: 0 },
});
