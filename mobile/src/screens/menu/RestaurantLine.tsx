/*
 * Shows the name and opening status of the chosen restaurant, or a button that looks for the
 * nearest one if none is chosen. Pressing the button calls `chooseNearest`, and once the store
 * holds a restaurant, the selector switches this line to its name.
 */
import { ParagraphSmall, ParagraphStrong, PrimaryButton } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useStoreWorkingSchedule } from '../../hooks/useStoreWorkingSchedule';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { palette } from '../../theme/colors/palette';
import { useNearestRestaurant } from './useNearestRestaurant';

/** Whose menu this is, or the way to a restaurant's own. */
export function RestaurantLine() {
  const store = useAppSelector(select.user.store);
  // Runs without a restaurant too, since a hook can't be conditional. The status is displayed only
  // in the branch that has a restaurant.
  const { storeStatus } = useStoreWorkingSchedule({ store });
  const { chooseNearest, isSearching } = useNearestRestaurant();

  return (
    <View style={styles.line}>
      {store ? (
        <>
          <ParagraphStrong>{store.displayName}</ParagraphStrong>
          <ParagraphSmall style={styles.status}>{storeStatus}</ParagraphSmall>
        </>
      ) : (
        <PrimaryButton text={t('menu.nearestRestaurant')} isDisabled={isSearching} onPress={chooseNearest} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { paddingHorizontal: 16, paddingTop: 16 },
  status: { color: palette.grey[6] },
});
