/*
 * Draws a small card with a deal's name and a dashed area to tap, which opens the redeem screen
 * for that deal. The suggested step is worked out while rendering and handed over as route
 * parameters on a tap. Colors, borders and the hint's text component depend on whether the brand
 * is Nobix.
 */
import type { Offer } from '@corvane/core';
import { Icon, ParagraphHint, ParagraphSmall, Touchable } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { EModalScreens } from '../../../config/navigation/routes';
import { toRedeemDealParams } from '../../../hooks/deals/suggestedStep';
import { useAskToCancelInstoreCode } from '../../../hooks/deals/useRedeemDeal';
import { useSuggestedStep } from '../../../hooks/deals/useSuggestedStep';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';

/**
 * Settled once when the module loads, because the styles below are also created then and need it.
 */
const isNobix = isBrandIn(BRAND_IDS.Nobix);
const Hint = isNobix ? ParagraphSmall : ParagraphHint;

/** Suggests a deal with the dish above, and lets the customer choose the deal's other items. */
export function AutoSuggestCard({ offer }: { offer: Offer }) {
  const { id, name } = offer;
  const navigation = useNavigation();
  const suggested = useSuggestedStep(id, { isSuggestion: true });
  const askAboutCode = useAskToCancelInstoreCode(offer);

  function chooseItems() {
    // A truthy answer ends the tap here, so the redeem screen doesn't open on top of the question
    // about the code.
    if (askAboutCode()) return;
    // The parameters of the suggested step are spread last, so they would win over `id` or
    // `isAutosuggest` if they had the same keys.
    navigation.navigate(EModalScreens.REDEEM_DEAL, { id, isAutosuggest: true, ...toRedeemDealParams(suggested) });
  }

  // The test ids contain the deal's name, which tells several cards on one screen apart.
  return (
    <View testID={`DealProductsSelectContainer - ${name}`} style={styles.card}>
      <ParagraphSmall
        textAlign="center"
        numberOfLines={3}
        transform={isNobix ? 'capitalize' : 'none'}
        color={isNobix ? 'grey.6' : undefined}
        testID={`DealProductsSelectTitle - ${name}`}
      >
        {name}
      </ParagraphSmall>
      <Touchable testID={`DealProductsSelectTouchableArea - ${name}`} onPress={chooseItems} style={styles.area}>
        <Icon name="add" size={14} color="grey.6" testID={`DealProductsSelectImage - ${name}`} />
        <Hint color={isNobix ? undefined : 'grey.6'} testID={`DealProductsSelectHint - ${name}`}>
          {t('autoSuggest.selectProducts')}
        </Hint>
      </Touchable>
    </View>
  );
}

/**
 * At Nobix, the card has just a line on top and a grey background, and the dashed area stands out
 * in black. Elsewhere a thin border surrounds the card.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderColor: palette.grey[4],
    ...(isNobix ? { borderTopWidth: 1, backgroundColor: palette.grey[1] } : { borderWidth: 1 }),
  },
  area: {
    alignItems: 'center',
    gap: 6,
    padding: 14,
    borderStyle: 'dashed',
    ...(isNobix
      ? { borderWidth: 2, borderRadius: 6, borderColor: palette.common.black }
      : { borderWidth: 1, borderColor: palette.grey[5] }),
  },
});
