/*
 * Decides whether a product's sodium calls for the legal warning, and draws that warning as an
 * icon or as rich text. The hook gives the decision, and the two components draw without checking
 * it, so the caller must ask the hook first. All three read the same area data from the store,
 * where New York gets a square image and any other area a wide banner.
 */
import { SodiumWarningAreaEnum } from '@corvane/core';
import { ContentfulRichText, Divider, Image } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { palette } from '../../../../theme/colors/palette';
import { size } from '../../../../theme/textStyle';

/** `sodium` is in milligrams. The limit depends on the chosen restaurant. */
export const useShouldShowSodiumWarning = (sodium?: number): boolean =>
  useAppSelector((state) => {
    // With no store, or no legal data for it, `isSodiumWarning` is undefined and the result is
    // false. If the warning is on but has no limit, the limit is 0, so any known amount reaches
    // it.
    const { isSodiumWarning, sodiumThreshold = 0 } = select.user.store(state)?.legalSodiumWarning ?? {};
    const hasIcon = !!select.store.sodiumWarningDataByArea(state).icon;
    // The limit itself counts: with a limit of 2000, 2000 mg warns and 1999 mg does not. An
    // unknown amount gives no warning.
    return !!isSodiumWarning && hasIcon && sodium !== undefined && sodium >= sodiumThreshold;
  });

export function SodiumWarningIconNobix() {
  const { area, iconUrl } = useAppSelector(select.store.sodiumWarningDataByArea);
  const isNewYork = area === SodiumWarningAreaEnum.NYC;

  return (
    <View
      role="img"
      aria-label={t('menu.productDetails.sodiumWarning')}
      testID={isNewYork ? 'NYIconWarning' : 'PHIIconWarning'}
    >
      <Image uri={iconUrl} resizeMode="contain" style={isNewYork ? styles.square : styles.banner} />
    </View>
  );
}

export function SodiumWarning() {
  const { area, richText } = useAppSelector(select.store.sodiumWarningDataByArea);
  const iconStyle = area === SodiumWarningAreaEnum.NYC ? styles.inlineSquare : styles.inlineBanner;

  return (
    <View testID="Sodium warning container" style={styles.block}>
      <Divider color="grey.4" />
      <ContentfulRichText
        data={richText}
        textStyle={styles.text}
        imageProps={{ resizeMode: 'contain', style: iconStyle }}
        style={styles.richText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  square: { width: 26, height: 26 },
  banner: { width: 258, height: 32 },
  inlineSquare: { width: 14, height: 14, marginRight: 4 },
  inlineBanner: { width: 90, height: 11 },
  block: { marginHorizontal: 20 },
  richText: { marginTop: 20 },
  text: { ...size(12, 16), color: palette.grey[6] },
});
