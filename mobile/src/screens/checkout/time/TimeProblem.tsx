/*
 * Shows what is wrong with the order's time, followed by the links that can solve it. Several
 * links can appear together, because each has its own condition: a closed restaurant, times that
 * can be loaded again, or a dish that isn't served at that time.
 */
import { changeLocation } from '@corvane/core';
import { ParagraphSmall, PrimaryLink } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ASAP_LABEL } from '../../../config/constants/time';
import { useClosedStoreAction } from '../../../hooks/stores/useClosedStoreAction';
import { t } from '../../../locales/t';
import { useAppDispatch } from '../../../store/hooks';
import { openStoreList } from '../../../utils/stores/openLocations';
import { createNotServedParams } from './createNotServedParams';
import type { CheckoutTime } from './useCheckoutTime';

export function TimeProblem({ time }: { time: CheckoutTime }) {
  // The link to ASAP needs an available `asapTime` and a scheduled order. Without the check of
  // `status`, it would offer ASAP to customers who already have it.
  const { problem, whyClosed, hasUnservedDish, status, asapTime } = time;
  const navigation = useNavigation();
  // The link to the bag changes dispatches a thunk to read the state when it is pressed, so its
  // parameters aren't left over from an earlier render.
  const dispatch = useAppDispatch();
  const wayToOrder = useClosedStoreAction(whyClosed, { onPress: () => openStoreList({ changeLocation }) });

  return (
    <View style={styles.problem}>
      <ParagraphSmall color={time.isWaiting ? 'grey.6' : 'error.main'} textAlign="center">
        {problem}
      </ParagraphSmall>
      {whyClosed ? <PrimaryLink {...wayToOrder} /> : null}
      {time.loadAgain ? <PrimaryLink text={t('components.errorScreen.tryAgain')} onPress={time.loadAgain} /> : null}
      {hasUnservedDish && asapTime && status === 'scheduled' ? (
        <PrimaryLink text={t('navigation.changeToAsap')} onPress={() => time.chooseTime(ASAP_LABEL)} />
      ) : null}
      {hasUnservedDish ? (
        <PrimaryLink
          text={t('checkout.showNotServed')}
          onPress={() =>
            navigation.navigate(
              'BAG_CHANGES',
              dispatch((_, getState) => createNotServedParams(getState())),
            )
          }
        />
      ) : null}
    </View>
  );
}

// The gap keeps each link out of the next one's `hitSlop`.
const styles = StyleSheet.create({ problem: { alignItems: 'center', gap: 6 } });
