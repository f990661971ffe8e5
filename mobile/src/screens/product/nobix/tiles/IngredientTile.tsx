/*
 * Draws the tile of an ingredient that belongs to the dish, and lets the customer take it off, put
 * it back or change its amount. The selection is held outside: `isChosen` and `intensity` come in
 * as props, and changes leave through `actions`. An ingredient with a "no" amount in stock is
 * removed by switching to that amount, and one without amounts by a toggle. A press and the amount
 * screen share one function, so both store, announce and log a change alike.
 */
import { ActionCodes, type FilledModifierItem, isBaseModifier, isPredefinedModifier } from '@corvane/core';
import { ModifierCard, ParagraphHint } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { logIngredientAddSelection, logIngredientRemoveSelection } from '../../../../analytics/events/products';
import { ModifierButton, tileStyles, UnavailableNote } from '../../../../components/choiceTiles/tileParts';
import { EModalScreens } from '../../../../config/navigation/routes';
import { t } from '../../../../locales/t';
import { centred, size } from '../../../../theme/textStyle';
import { getIntensityModifierByActionCode } from '../../../../utils/product/modifierItems';
import { hasIntensities, intensitiesWithRegular, intensityCodeOf, intensityLabelOf } from './intensities';
import { type ModifierTileProps, useModifierSubtitle, useModifierTileData } from './useModifierTileData';
import { useRequiredIngredientMessage } from './useRequiredIngredientMessage';

/**
 * Used both for a tile that is unavailable and for one that was taken off. The spread is shallow,
 * so these two entries replace those of `tileStyles` entirely.
 */
const nonRequiredIngredientUnselectedStyles = {
  ...tileStyles,
  imageContainer: { opacity: 0.5 },
  title: { opacity: 0.5 },
};

/** For an ingredient that comes with the dish, such as cheese. For others, use `ModifierTileNobix`. */
export const IngredientTile = memo(function IngredientTile(props: ModifierTileProps) {
  const { item, group, isChosen, intensity, actions } = props;
  const navigation = useNavigation();
  const { title, imageUri } = useModifierTileData(item);
  const hasLevels = hasIntensities(item);
  const subtitle = useModifierSubtitle({ item, price: props.price });
  const { showRequiredMessage, handleShowRequiredMessage } = useRequiredIngredientMessage();

  const isFixed = isBaseModifier(item);
  const isNone = intensityCodeOf(intensity) === ActionCodes.NO;
  // With amounts, the ingredient counts as selected even when `isChosen` is false, unless its
  // amount is `NO`. Without amounts, `isChosen` decides alone.
  const isSelected = hasLevels ? isChosen || !isNone : isChosen;
  const noneIntensity = getIntensityModifierByActionCode(item.modifierItems, ActionCodes.NO);
  // The two cases treat an unknown availability differently: with amounts, undefined counts as in
  // stock; without them, it counts as out.
  const isInStock = hasLevels ? item.isAvailable !== false : !!item.isAvailable;
  // False if the chosen amount, such as "Extra", has run out.
  const isAvailable = isInStock && intensity?.isAvailable !== false;
  // Let customers remove an ingredient that has run out.
  const canChange = isInStock || (!isNone && !!noneIntensity?.isAvailable);
  // Only affects the look. Without amounts, a tile fades when the ingredient is predefined, can be
  // removed and is not chosen.
  const isTakenOff = hasLevels ? isNone : isPredefinedModifier(item) && !isFixed && !isChosen;

  // The announcement names the amount just for special ones: "Extra" on cheese gives "Extra
  // Cheese", while regular and `NO` give "Cheese". The choice of `NO` is logged as a removal,
  // anything else as an addition.
  function setIntensity(next?: FilledModifierItem) {
    const isAdded = intensityCodeOf(next) !== ActionCodes.NO;
    const hasSpecialIntensity = isAdded && intensityCodeOf(next) !== ActionCodes.REGULAR;
    actions.changeIntensity(group, intensity, next);
    actions.announce(group, isAdded, hasSpecialIntensity ? `${intensityLabelOf(next)} ${title}` : title);
    (isAdded ? logIngredientAddSelection : logIngredientRemoveSelection)(title, intensityLabelOf(next));
  }

  // The order of the tests matters. An ingredient set to `NO` is put back first, by clearing its
  // intensity. Next, an available `NO` removes it. If `NO` exists but has run out, or the
  // ingredient is fixed, the customer is told that it cannot be removed. The toggle is left for
  // ingredients without amounts; one that has amounts but no `NO` does not react to a press.
  function press() {
    if (!canChange) return;
    if (isNone) setIntensity(undefined);
    else if (noneIntensity?.isAvailable) setIntensity(noneIntensity);
    else if (noneIntensity || isFixed) handleShowRequiredMessage();
    else if (!hasLevels) actions.toggle(group, item, { title });
  }

  // The prices are worked out for the same list that the screen offers, with the current amount
  // taken into account, so build both from `modifierItems`.
  function chooseIntensity() {
    const modifierItems = intensitiesWithRegular(item);
    navigation.navigate(EModalScreens.SELECT_INTENSITY, {
      selectedActionCode: intensityCodeOf(intensity),
      modifier: { ...item, displayName: title, modifierItems },
      prices: actions.pricesOf(group, modifierItems, intensity),
      onModifierSelect: setIntensity,
    });
  }

  const requiredText = t('menu.productDetails.cantRemoveModifierMessage');
  const message = showRequiredMessage ? (
    <ParagraphHint role="alert" testID={requiredText} style={styles.message}>
      {requiredText}
    </ParagraphHint>
  ) : null;
  // With amounts, the footer holds the amount button, so the message moves to the card's content.
  // Without amounts, the footer is free and takes the message.
  const footer = hasLevels ? (
    <ModifierButton
      type="expand_more"
      text={intensityLabelOf(intensity)}
      aria-label={`${title}, ${intensityLabelOf(intensity)}`}
      testID={`IngredientButton - expand_more - ${item.modifierProductId}`}
      onPress={chooseIntensity}
    />
  ) : (
    message
  );

  // If just the chosen amount has run out, the button stays inside the note so that another amount
  // can be picked. If the ingredient itself is out, the note stands alone.
  return (
    <ModifierCard
      title={title}
      subtitle={subtitle}
      imageUri={imageUri}
      isSelected={isSelected}
      showCheckbox={canChange && !isFixed}
      onPress={press}
      content={hasLevels ? message : null}
      footer={isAvailable ? footer : <UnavailableNote>{isInStock ? footer : null}</UnavailableNote>}
      styles={!isAvailable || isTakenOff ? nonRequiredIngredientUnselectedStyles : tileStyles}
    />
  );
});

const styles = StyleSheet.create({
  message: { ...size(10, 14), ...centred, marginBottom: 4 },
});
