import { useProductModifiers } from '@corvane/core';
import { useToastOptions } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import {
  logCloseCustomizeModalEvent,
  logCTACustomizeModalEvent,
  logImpressionCustomizeModalEvent,
} from '../../../analytics/events/modals';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useIgnoreSecondBackAfterChange } from '../../../hooks/product/useIgnoreSecondBackAfterChange';
import { useMissingChoiceText } from '../../../hooks/product/useMissingChoice';
import { useSelectionHandler } from '../../../hooks/product/useModifiersHandler';
import { t } from '../../../locales/t';
import { useModalPageHeader } from '../../../navigation/headers/useModalPageHeader';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { hasMainIngredient } from '../../../utils/product/availability';
import { createRemovalTest } from '../../../utils/product/selectionAvailability';
import { getAvailableSelectedModifiers } from '../../../utils/product/soldOutChoices';
import { sodiumOfModifiers } from './combo/comboSodium';
import { ButtonGroupNobix } from './parts/ButtonGroupNobix';
import { NobixPageFrame } from './parts/NobixPageFrame';
import { useShouldShowSodiumWarning } from './parts/sodium';
import { ModifiersSections } from './tiles/ModifiersSections';

const logImpression = () => void logImpressionCustomizeModalEvent();

/** For an item of a combo or of a deal. The Save button passes the modifiers to `onApply`. */
export function CustomizeProduct({ navigation, route: { params } }: ScreenProps<'PRODUCT_CUSTOMIZE'>) {
  const {
    selectedProductId: id,
    preselectedModifiers,
    onApply,
    selectedChildProductsSodiumContent: otherSodium,
    ...loggers
  } = params;
  const products = useAppSelector(select.menu.products);
  const groups = useAppSelector(select.product.filledModifiers(id));
  const {
    choice,
    selectedModifiers: selection,
    onModifiersChange,
  } = useProductModifiers(groups, preselectedModifiers, createRemovalTest(products));
  useIgnoreSecondBackAfterChange(choice);
  const handler = useSelectionHandler(selection, onModifiersChange);
  const missingChoiceText = useMissingChoiceText(id, selection);
  const toastOptions = useToastOptions({ useBottomCTAOffset: true });
  const showsSodium = useShouldShowSodiumWarning(
    otherSodium === undefined ? undefined : otherSodium + sodiumOfModifiers(selection, products),
  );

  useFocusEffect(logImpression);
  useModalPageHeader({
    title: t('menu.productDetails.customize', { value: products[id]?.parentName ?? products[id]?.displayName ?? '' }),
    testID: 'customizeProductBackButton',
    onClose: logCloseCustomizeModalEvent,
  });

  const saveText = t('menu.productDetails.saveButton');
  const cancelText = t('menu.productDetails.cancelButton');
  const isDisabled = !hasMainIngredient(id, products);

  function save() {
    logCTACustomizeModalEvent(saveText);
    onApply(getAvailableSelectedModifiers(selection, products).filter(({ modifiers }) => modifiers.length > 0));
    navigation.goBack();
  }

  function cancel() {
    logCTACustomizeModalEvent(cancelText);
    navigation.goBack();
  }

  return (
    <NobixPageFrame
      hasSodiumIcon
      showsSodiumWarning={showsSodium}
      footer={
        <ButtonGroupNobix
          text={saveText}
          onActionPress={save}
          isDisabled={isDisabled || !!missingChoiceText}
          message={missingChoiceText}
          secondary={{ text: cancelText, onPress: cancel, isDisabled }}
        />
      }
    >
      <ModifiersSections {...loggers} modifiers={groups} modifierHandlers={handler} toastOptions={toastOptions} />
    </NobixPageFrame>
  );
}
