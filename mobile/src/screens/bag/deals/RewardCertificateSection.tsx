/*
 * Draws a fixed banner with an icon, a title and a message. Both texts come from the "Offers"
 * constants in Contentful, so the wording can change without a change to this component.
 */
import { ParagraphHint } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useContentfulConstants } from '../../../analytics/experiments/useContentfulConstants';
import { RewardProductIcon } from '../../../assets/images/drawings/rewards';
import { colors } from '../../../theme/colors/colors';
import { BagLineTitleText, cardStyle, greyBorder } from '../lines/lineStyles';

/** Despite the name, lists no certificates. Only says that promo codes and rewards are applied in checkout. */
export function RewardCertificateSection() {
  // Both texts also become part of the test ids below, so new wording changes those ids too.
  const {
    BAG_LOYALTY_BANNER_HAVE_PROMOCODE_REWARD: title,
    BAG_LOYALTY_BANNER_PROMOCODE_REWARD_APPLIED_CHECKOUT: message,
  } = useContentfulConstants('Offers');

  return (
    <View style={styles.banner}>
      <RewardProductIcon testID="haveAPromoCodeScreen - badge" />
      <View style={styles.texts}>
        <BagLineTitleText size={16} transform="uppercase" textAlign="left" numberOfLines={2} testID={`${title}-name`}>
          {title}
        </BagLineTitleText>
        <ParagraphHint color={colors.success} numberOfLines={2} testID={`${message}-name`}>
          {message}
        </ParagraphHint>
      </View>
    </View>
  );
}

/**
 * The shared card styles are spread first, so that the banner's own values below win where both
 * set the same key.
 */
const styles = StyleSheet.create({
  banner: {
    ...cardStyle,
    ...greyBorder,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 20,
    padding: 12,
  },
  texts: { flex: 1, gap: 2 },
});
