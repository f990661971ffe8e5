import { Divider, Icon, PrimaryLink } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import {
  logDrinkCarrierDecrementCondimentEvent,
  logDrinkCarrierIncrementCondimentEvent,
} from '../../../analytics/events/bag';
import { Condiment } from '../../../components/condiments/Condiment';
import { EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { BagSectionHeader } from '../BagSectionHeader';
import { useDrinkCarriers } from './useDrinkCarriers';

function DrinkCarriersSection() {
  const carriers = useDrinkCarriers();
  if (!carriers.shouldDisplayDrinkCarriersSection) return null;

  function add() {
    logDrinkCarrierIncrementCondimentEvent();
    carriers.incrementCarriersCount();
  }

  function subtract() {
    logDrinkCarrierDecrementCondimentEvent();
    carriers.decrementCarriersCount();
  }

  return (
    <>
      <Divider color="grey.4" style={styles.divider} />
      <BagSectionHeader title={t('bag.needCarriersSectionTitle')} testID="drinkCarriers section title}" />
      <Condiment
        id={carriers.drinkCarrierProductId}
        displayName={carriers.drinkCarrierDisplayName}
        condimentsCount={carriers.currentBagQuantity}
        incrementCondiment={add}
        decrementCondiment={subtract}
        style={styles.carriers}
        imageStyle={styles.carriersPicture}
      />
    </>
  );
}

/** Also contains the drink carriers, which are trays for several cups. */
export function CondimentsSection() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  function openAddCondiments() {
    dispatch(slices.bag.actions.removeMarkedItems());
    navigation.navigate(EModalScreens.ADD_CONDIMENTS);
  }

  return (
    <>
      <Divider color="grey.4" style={[styles.divider, styles.firstDivider]} />
      <PrimaryLink
        text={t('bag.addCondiments')}
        testID={t('bag.addCondiments')}
        onPress={openAddCondiments}
        style={styles.link}
      >
        <Icon name="add" size={18} color="primary.main" />
      </PrimaryLink>
      <DrinkCarriersSection />
    </>
  );
}

const styles = StyleSheet.create({
  divider: { marginHorizontal: 20 },
  firstDivider: { marginTop: 24 },
  link: { height: 70, alignSelf: 'flex-start', flexDirection: 'row-reverse', gap: 7, marginHorizontal: 20 },
  carriers: { minHeight: 76, marginTop: 15, marginHorizontal: 20 },
  carriersPicture: { width: 72, height: 60 },
});
