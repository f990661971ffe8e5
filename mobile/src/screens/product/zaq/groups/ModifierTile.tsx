import {
  collectProductSelectedModifiers,
  EModifierGroupType,
  type FilledModifierItem,
  type SelectedModifierGroup,
} from '@corvane/core';
import {
  Checkbox,
  Image,
  LARGEST_SCALE_IN_SMALL_SPACES,
  ParagraphHint,
  ProductTitle,
  RadioButton,
  Touchable,
} from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeatMeterRow } from '../../../../components/heat/HeatMeter';
import { EModalScreens } from '../../../../config/navigation/routes';
import { useSelectedItemPriceAndCalories } from '../../../../hooks/product/priceAndCalories';
import { useIsFullyAvailable } from '../../../../hooks/product/useIsFullyAvailable';
import { useMissingChoiceText } from '../../../../hooks/product/useMissingChoice';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { palette } from '../../../../theme/colors/palette';
import { UnderlinedButton } from '../../../../theme/shared/appButtons';
import { capitalized, centred } from '../../../../theme/textStyle';
import { UNAVAILABLE_MARK } from '../../../../utils/product/availability';
import { createPriceCaloriesString } from '../../../../utils/product/priceAndCalories';
import { cardPictureStyle } from '../../shared/cardStyles';
import { TileStepper } from './TileStepper';
import { tileCardStyles } from './tileCardStyles';
import type { TileActions } from './useTileActions';

type Props = {
  item: FilledModifierItem;
  quantity: number;
  /** Choices for the item itself, such as a salad's dressing. If missing, the item's defaults are used. */
  ownChoices?: SelectedModifierGroup[];
  /** True if the customer can choose several items of the group. */
  isMultiple: boolean;
  /** The price of one unit, without `ownChoices`. */
  price: number;
  canDecrease?: boolean;
  /** If `undefined`, the tile has no stepper. */
  canIncrease?: boolean;
  actions: TileActions;
};

/** Keep `memo`, because React Compiler can't prevent a press from rerendering all tiles of the list. */
export const ModifierTile = memo(function ModifierTile(props: Props) {
  const { item, quantity, ownChoices, isMultiple, price, canDecrease, canIncrease, actions } = props;
  const { modifierProductId: id, displayName: name, isAvailable } = item;
  const navigation = useNavigation();
  const { image } = useAppSelector(select.product.imageById(id));
  const ownGroups = useAppSelector(select.product.filledModifiers(id));
  const selectedModifiers = ownChoices ?? collectProductSelectedModifiers(ownGroups);
  const summary = useSelectedItemPriceAndCalories({ id, selectedModifiers, price });

  const isChosen = quantity > 0;
  const isFullyAvailable = useIsFullyAvailable(id);
  const missingChoiceText = useMissingChoiceText(id, selectedModifiers);
  // The calories depend on the item's options, which the customer hasn't chosen yet.
  const lacksCalories =
    selectedModifiers.length === 0 &&
    ownGroups.some((group) => group.modifierGroupType === EModifierGroupType.SELECTIONS);
  const priceLine = createPriceCaloriesString(summary.totalPrice, lacksCalories ? undefined : summary.totalCalories, {
    pricePrefix: '+ ',
  });

  const modify = () =>
    navigation.navigate(EModalScreens.MODIFY_LIST, {
      id,
      selectedModifiers,
      onModifiersChange: (choices) => actions.onOptionsSaved(item, choices),
    });
  const press = () => (missingChoiceText && isFullyAvailable ? modify() : actions.onTap(item));
  const Mark = isMultiple ? Checkbox : RadioButton;

  return (
    <View style={tileCardStyles.tile}>
      <Touchable
        role={isMultiple ? 'checkbox' : 'radio'}
        aria-checked={isChosen}
        testID={`modifierProductContainer - ${name}`}
        disabled={!isAvailable || (!isFullyAvailable && !isChosen)}
        onPress={press}
        style={[tileCardStyles.card, isChosen && styles.chosen]}
      >
        <Image
          fadesIn
          uri={image}
          sourceWidth={200}
          testID={`modifierProductImage - ${name}`}
          style={cardPictureStyle}
        />
        <ProductTitle
          maxFontSizeMultiplier={LARGEST_SCALE_IN_SMALL_SPACES}
          testID={`modifierProductName - ${name}`}
          style={styles.name}
        >
          {name}
        </ProductTitle>
        <HeatMeterRow heatIndex={item.heatIndex} heatIndexName={item.heatIndexName} />
        {summary.modifiersString ? (
          <ParagraphHint numberOfLines={2} style={styles.line}>
            {summary.modifiersString.replaceAll(UNAVAILABLE_MARK, '')}
          </ParagraphHint>
        ) : null}
        {missingChoiceText ? <ParagraphHint style={styles.line}>{missingChoiceText}</ParagraphHint> : null}
        {priceLine ? (
          <ParagraphHint testID={`modifierProductPriceCalories - ${name}`} style={styles.line}>
            {priceLine}
          </ParagraphHint>
        ) : null}
        {isFullyAvailable ? null : (
          <ParagraphHint style={[styles.line, styles.soldOut]}>
            {t('productDetails.temporaryUnavailable')}
          </ParagraphHint>
        )}
      </Touchable>
      {isAvailable ? (
        // For screen readers, the whole card already acts as the checkbox or radio button.
        <View aria-hidden style={styles.mark}>
          <Mark
            {...(isMultiple && { variant: 'CheckboxLarge' })}
            isActive={isChosen}
            testID={`${name} - ${isMultiple ? 'checkbox' : 'radioBtn'}${isChosen ? ' selected' : ''}`}
          />
        </View>
      ) : null}
      {canIncrease === undefined ? null : <TileStepper {...{ item, quantity, canDecrease, canIncrease, actions }} />}
      {ownGroups.length > 0 && isAvailable ? (
        <UnderlinedButton
          text={t('common.modify')}
          aria-label={t('menu.productDetails.modify', { displayName: name })}
          onPress={modify}
        />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  chosen: { borderColor: palette.common.black },
  mark: { position: 'absolute', top: 8, right: 8, pointerEvents: 'none' },
  name: { ...capitalized, ...centred },
  line: { ...centred, color: palette.grey[6] },
  soldOut: { color: palette.error.main },
});
