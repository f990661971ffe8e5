/*
 * Chooses what the deals tab shows: an invitation to join for guests, the list for customers who
 * can have deals, and otherwise a request to select a store. The choice follows the store's state,
 * so signing in or picking a location switches the content without navigation.
 */
import { LayoutHeader, Paragraph } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { logDealsSelectLocation } from '../../../analytics/events/deals';
import { Screen } from '../../../components/screen/Screen';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { FilledButton } from '../../../theme/shared/appButtons';
import { openDeals } from '../../../utils/navigation/openTab';
import { openStoreList } from '../../../utils/stores/openLocations';
import { DealsList } from './DealsList';
import { JoinDeals } from './JoinDeals';

export function DealsScreen() {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  // A selected store is enough, even if it has no deals, since `DealsList` has its own empty
  // state. Without a store, at least one national reward is needed.
  const hasDeals = useAppSelector(
    (state) => !!select.user.store(state) || select.user.nationalRewards(state).length > 0,
  );

  if (!isLoggedIn) return <JoinDeals />;
  return hasDeals ? <DealsList /> : <SelectLocation />;
}

function SelectLocation() {
  function selectLocation() {
    logDealsSelectLocation();

    openStoreList({ viewDeals: openDeals });
  }

  return (
    <Screen scroll>
      <LayoutHeader>{t('navigation.header.deals').toUpperCase()}</LayoutHeader>
      <Paragraph style={styles.text}>{t('deals.selectLocation.description')}</Paragraph>
      <FilledButton text={t('deals.selectLocation.primaryAction')} onPress={selectLocation} style={styles.button} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  text: { margin: 20 },
  button: { height: 50, marginHorizontal: 20 },
});
