/*
 * Shows a delivery website inside the app, as the only screen of its own stack. The address comes
 * from the remote application configuration in the store, with the build's own address as a
 * fallback.
 */
import { StyleSheet } from 'react-native';
import { Screen } from '../../components/screen/Screen';
import { WebPage } from '../../components/webPage/WebPage';
import { BuildConfig } from '../../config/BuildConfig';
import { t } from '../../locales/t';
import { OneScreenStack } from '../../navigation/OneScreenStack';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

function DeliveryScreen() {
  // May be missing or empty; the `||` below then falls back to the build's address in both cases.
  const configuredUrl = useAppSelector((state) => select.applicationConfig.configSelector(state).deliveryMobileUrl);

  return (
    <Screen style={styles.screen}>
      <WebPage
        source={{ uri: configuredUrl || BuildConfig.DELIVERY_URL }}
        title={t('storeDelivery.delivery')}
        style={styles.page}
      />
    </Screen>
  );
}

/** The web page of Mervos's delivery partner. */
export const DeliveryStackScreen = () => (
  <OneScreenStack
    route="DELIVERY_SCREEN"
    screen={DeliveryScreen}
    title={t('storeDelivery.delivery')}
    backTestID="delivery"
  />
);

/**
 * The negative margin makes the page 10 points wider than the screen on each side, and `overflow:
 * 'hidden'` cuts off what sticks out.
 */
const styles = StyleSheet.create({
  screen: { overflow: 'hidden' },
  // An opaque web view can crash Android during the screen's slide animation.
  page: { flex: 1, marginHorizontal: -10, opacity: 0.99 },
});
