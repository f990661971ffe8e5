import { type ChildLine, EProductKind, useEditableModifiers } from '@corvane/core';
import { Divider, Icon, Image, ParagraphHint, ParagraphHintStrong, Subheader2, Touchable } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { asWritten, centred, size, upper } from '../../../theme/textStyle';
import type { ComboChildSummary } from '../../../utils/product/comboSummary';
import { modifiableGroupsOf } from '../../../utils/product/modifiableGroups';
import { createPriceCaloriesString } from '../../../utils/product/priceAndCalories';
import { joinParts } from '../../../utils/texts/joinParts';
import { cardPictureStyle, cardStyle } from '../shared/cardStyles';

type Props = {
  item: ChildLine;
  slotName: string;
  summary?: ComboChildSummary;
  isSoldOut: boolean;
  /** `undefined` if the item can't be replaced. */
  onReplace?: () => void;
  onModify: () => void;
};

const testIdsOf = (slotName: string, name?: string) =>
  isBrandIn(BRAND_IDS.ZAQ)
    ? { card: `ChildProductContainer - ${name}`, price: 'childProductSelection', arrow: name }
    : {
        card: `childProductContainer - your${slotName}`,
        price: `childProductPriceCalories - ${name}`,
        arrow: slotName,
      };

/** `slotName` is the item's place in the combo, such as "Drink". */
export function ChildProductItem({ item, slotName, summary, isSoldOut, onReplace, onModify }: Props) {
  const { productId: id, modifierGroups } = item;
  const { displayName: name } = useAppSelector(select.product.byId(id));
  const { image } = useAppSelector(select.product.imageById(id));
  const groups = useAppSelector(select.product.filledModifiers(id));
  const products = useAppSelector(select.menu.products);
  const isEditable = useEditableModifiers(modifiableGroupsOf(groups, products, modifierGroups));
  const takesOrders = useAppSelector(select.user.orderAheadAvailable);

  const isZaq = isBrandIn(BRAND_IDS.ZAQ);
  const testIds = testIdsOf(slotName, name);
  const modifiedPart = !isZaq && slotName === EProductKind.SIDE ? t('menu.productDetails.sauce') : slotName;
  const modifyText = t('menu.productDetails.modify', { displayName: modifiedPart }).trim();

  return (
    <View style={cardStyle}>
      <Touchable testID={testIds.card} disabled={!onReplace} onPress={onReplace} style={styles.row}>
        <Image
          fadesIn
          uri={image}
          sourceWidth={200}
          testID={`childProductImage - ${name}`}
          style={[cardPictureStyle, isSoldOut && styles.fadedPicture]}
        />
        <View style={[styles.texts, isSoldOut && styles.fadedTexts]}>
          <Subheader2
            numberOfLines={2}
            testID={`childProductName - ${name}`}
            style={[asWritten, isZaq && !onReplace && styles.largeName]}
          >
            {name}
          </Subheader2>
          <ParagraphHint color="grey.6" testID={testIds.price}>
            {createPriceCaloriesString(summary?.totalPrice, summary?.totalCalories, { pricePrefix: '+ ' })}
          </ParagraphHint>
        </View>
        {onReplace ? (
          <Icon
            name="right-arrow"
            size={16}
            color="common.black"
            testID={`childProductMoreButton - ${testIds.arrow}`}
          />
        ) : null}
      </Touchable>
      {isEditable && takesOrders && !isSoldOut ? (
        <>
          <Divider />
          <UnderlinedButton
            text={modifyText}
            aria-label={joinParts([modifyText, name], ', ')}
            testID={`${slotName} - modifyButton`}
            onPress={onModify}
          />
        </>
      ) : null}
      {isSoldOut ? (
        <ParagraphHintStrong style={styles.soldOut}>{t('productDetails.temporaryUnavailable')}</ParagraphHintStrong>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 4 },
  largeName: size(26, 28),
  fadedPicture: { opacity: 0.5 },
  fadedTexts: { opacity: 0.65 },
  soldOut: { ...upper, ...centred, paddingVertical: 8, backgroundColor: palette.grey[2] },
});
