/*
 * Draws the tile of an optional addition, and lets the customer add it, remove it or choose its
 * amount. The selection comes in as props and changes leave through `actions`. A press on the card
 * toggles the addition with a starting amount, while the button opens the amount screen if there
 * is such an amount. When that amount has run out, the press leads to the same screen.
 */
import type { FilledModifierItem } from '@corvane/core';
import { ModifierCard } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import {
  ModifierButton,
  tileStyles,
  UnavailableNote,
  unavailableTileStyles,
} from '../../../../components/choiceTiles/tileParts';
import { EModalScreens } from '../../../../config/navigation/routes';
import { t } from '../../../../locales/t';
import { hasIntensities, intensitiesInStock, intensityCodeOf, intensityLabelOf, intensityToAdd } from './intensities';
import { type ModifierTileProps, useModifierSubtitle, useModifierTileData } from './useModifierTileData';

/** For an addition, such as a dip. For the dish's own ingredients, such as cheese, use `IngredientTile`. */
export const ModifierTileNobix = memo(function ModifierTileNobix(props: ModifierTileProps) {
  const { item, group, isChosen, intensity, actions } = props;
  const navigation = useNavigation();
  const { title, imageUri } = useModifierTileData(item);
  const initialIntensity = intensityToAdd(item);
  // Before anything is chosen, the subtitle describes the amount that a press would add.
  const subtitle = useModifierSubtitle({ ...props, intensity: intensity ?? initialIntensity });
  const isSelected = isChosen || !!intensity;
  const offered = intensitiesInStock(item);
  // With amounts, at least one must be in stock, and an unknown availability of the item itself is
  // accepted. Without amounts, the item must be marked available.
  const canBeAdded = hasIntensities(item) ? item.isAvailable !== false && offered.length > 0 : !!item.isAvailable;
  // Once an amount is chosen, its own stock decides. If "Extra" has run out, the tile shows as
  // unavailable although other amounts can still be added.
  const isAvailable = intensity ? !!intensity.isAvailable : canBeAdded;

  // Without a current amount, the toggle adds the item and gets the toast text with it. With one,
  // toggling would remove the item, so the amount is changed and announced in two separate calls.
  function setIntensity(next: FilledModifierItem) {
    const text = `${intensityLabelOf(next)} ${title}`;
    if (!intensity) return actions.toggle(group, item, { title, toastText: text, intensity: next });
    actions.changeIntensity(group, intensity, next);
    actions.announce(group, true, text, title);
  }

  // `selectedActionCode` stays undefined until an amount is chosen, so the screen is not told of a
  // selection that does not exist.
  const chooseIntensity = () =>
    navigation.navigate(EModalScreens.SELECT_INTENSITY, {
      selectedActionCode: intensity && intensityCodeOf(intensity),
      modifier: { ...item, displayName: title, modifierItems: offered },
      prices: actions.pricesOf(group, offered, intensity),
      onModifierSelect: setIntensity,
    });

  function press() {
    // If the regular amount has run out, let the customer choose another amount.
    if (!isSelected && initialIntensity && !initialIntensity.isAvailable) return chooseIntensity();
    // The same call adds or removes, depending on the current selection. It passes the chosen
    // amount if there is one, otherwise the starting amount.
    actions.toggle(group, item, { title, intensity: intensity ?? initialIntensity });
  }

  const type = intensity ? 'expand_more' : 'add';
  const text = (intensity && intensityLabelOf(intensity)) ?? t('bag.add');
  // A chosen addition without amounts has no button, since a press on the card removes it. Before
  // it is chosen, its button does the same as the card.
  const button =
    initialIntensity || !isChosen ? (
      <ModifierButton
        type={type}
        text={text}
        aria-label={`${title}, ${text}`}
        testID={`ModifierButton - ${type} - ${item.modifierProductId}`}
        onPress={initialIntensity ? chooseIntensity : press}
      />
    ) : null;

  // A selected addition that has run out stays pressable, so that the customer can remove it. The
  // button remains in the note while another amount can be added.
  return (
    <ModifierCard
      title={title}
      subtitle={isAvailable ? subtitle : ''}
      imageUri={imageUri}
      isSelected={isSelected}
      showCheckbox={isSelected}
      disabled={!isAvailable && !isSelected}
      onPress={press}
      footer={isAvailable ? button : <UnavailableNote>{canBeAdded ? button : null}</UnavailableNote>}
      styles={isAvailable ? tileStyles : unavailableTileStyles}
    />
  );
});
