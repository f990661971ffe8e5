/*
 * Draws a full-width strip with white text on the brand's banner colour. Brands in
 * `BRANDS_WITH_IMAGE_WITH_BACKGROUND` also get a picture stretched over the strip. The picture is
 * positioned absolutely, so the text and its padding alone set the height.
 */
import { Image, Paragraph } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { ZAQAccountBanner } from '../../assets/images/pictures';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_IMAGE_WITH_BACKGROUND } from '../../config/features/menu';
import { palette } from '../../theme/colors/palette';

export function AccountBanner({ bannerText }: { bannerText: string }) {
  const hasPicture = isBrandIn(BRANDS_WITH_IMAGE_WITH_BACKGROUND);

  // The picture must come before the text, because later siblings are painted on top of earlier
  // ones.
  return (
    <View style={styles.accountBanner}>
      {hasPicture ? <Image source={ZAQAccountBanner} resizeMode="cover" style={styles.picture} /> : null}
      <Paragraph color="common.white" style={[styles.text, hasPicture && styles.besideStripes]}>
        {bannerText}
      </Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  accountBanner: { alignSelf: 'stretch', backgroundColor: palette.common.bannerBackground },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  text: { padding: 20, textAlign: 'left' },
  besideStripes: { paddingRight: 44 },
});
