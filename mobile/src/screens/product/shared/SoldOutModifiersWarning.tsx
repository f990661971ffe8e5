import { ActionCodes, type FilledModifierItem, NO_ITEMS, type SelectedModifierGroup } from '@corvane/core';
import { StyleSheet } from 'react-native';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { size } from '../../../theme/textStyle';
import { getNameWithIntensity } from '../../../utils/product/modifierTexts';
import { soldOutItems, withSoldOutAtZero } from '../../../utils/product/soldOutChoices';
import { ProductWarningLabel } from './ProductWarningLabel';

type Props = {
  productId: string;
  selection?: SelectedModifierGroup[];
  onChange: (selection: SelectedModifierGroup[]) => void;
};

/** Also lets the customer order the product without the sold-out modifiers. */
export function SoldOutModifiersWarning({ productId, selection = NO_ITEMS, onChange }: Props) {
  const groups = useAppSelector(select.product.filledModifiers(productId));
  const products = useAppSelector(select.menu.products);
  const nameOf = (item: FilledModifierItem) => {
    const named = { ...item, displayName: products[item.modifierProductId]?.displayName };
    const isSpecialAmount = item.actionCodes && item.actionCodes[0] !== ActionCodes.ADD;
    return isSpecialAmount ? getNameWithIntensity(named) : named.displayName;
  };
  // Several groups can contain the same item.
  const names = [...new Set(soldOutItems(selection, groups).map(nameOf))];

  return (
    <>
      <ProductWarningLabel text={t('productDetails.modifierUnavailableWarning')} />
      {names.length > 0 ? (
        <UnderlinedButton
          text={t('productDetails.orderWithout', { items: names.join(', ') })}
          onPress={() => onChange(withSoldOutAtZero(selection, groups))}
          textStyle={styles.text}
          style={styles.button}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', marginTop: -8 },
  text: { ...size(16, 22), textAlign: 'left' },
});
