/*
 * Fills the orders tab when there is nothing to list: a heading, a message and, depending on the
 * brand, a way to start an order. `EmptyOrders` reads the store, login and pending-order state and
 * passes the results as props to the view that was picked for the brand when the module loaded.
 * The views don't read the store themselves for these facts. Where a view has its own start
 * button, the press is logged first and then leads to the menu, or to the list of stores if none
 * is chosen yet.
 */
import { EmptyLayoutContent, HeaderThree, Paragraph } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { logStartAnOrder, logStartAnOrderFromOrders } from '../../../analytics/events/menu';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { CTA_START_ORDER_LABELS } from '../../../analytics/vocabulary/parameterValues';
import { NobixEmptyOrders } from '../../../assets/images/drawings/emptyStates';
import { AuthActionButtonGroup } from '../../../components/emptyState/AuthActionButtonGroup';
import { EmptyListWithActions } from '../../../components/emptyState/EmptyListWithActions';
import { EmptyStatePicture, StartOrderButton } from '../../../components/emptyState/mervosParts';
import { OrderButton } from '../../../components/orderButton/OrderButton';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { MEDIUM_BUTTON_HEIGHT, SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { palette } from '../../../theme/colors/palette';
import { FilledButton } from '../../../theme/shared/appButtons';
import { asWritten, size } from '../../../theme/textStyle';
import { openMenu } from '../../../utils/navigation/openTab';
import { openStoreList } from '../../../utils/stores/openLocations';
import { OrdersHeading } from './OrdersHeading';

type Props = { hasStore: boolean; subtitle: string };

/**
 * Logging is passed in because the brands record the same press as different events. It runs
 * before navigation, so the event is recorded while the orders tab is still the current screen.
 */
function useStartOrder(hasStore: boolean, log: () => void) {
  return () => {
    log();
    // A menu needs a store, so without one the customer has to choose a restaurant first.
    if (hasStore) openMenu();
    else openStoreList();
  };
}

function ZAQEmptyOrders({ hasStore, subtitle }: Props) {
  return (
    <>
      <View style={styles.message}>
        <EmptyListWithActions
          title={t('orders.emptyOrdersTitle')}
          subTitle={subtitle}
          titleTestID="noMeatHeading"
          subtitleTestID="noMeatText"
          iconName="zaq-orders"
          originalRoute={ERouteNames.EMPTY_ORDERS}
        />
      </View>
      {hasStore ? null : <OrderButton accessibilityLabel={t('bag.navTitle')} />}
    </>
  );
}

function NobixEmptyOrdersView({ hasStore, subtitle }: Props) {
  const startOrder = useStartOrder(hasStore, logStartAnOrderFromOrders);
  // The same translated text serves as label and test ID, so a change of wording or language also
  // changes the ID that tests look for.
  const text = hasStore ? t('common.startOrder') : t('navigation.header.defaultTitle');

  return (
    <>
      <EmptyLayoutContent
        title={t('orders.emptyOrdersTitle')}
        subtitle={subtitle}
        titleTestID="No orders title"
        subtitleTestID="No orders text"
        titleComponent={HeaderThree}
        subtitleComponent={Paragraph}
        customTitleStyle={styles.nobixTitle}
        customTextStyle={styles.nobixText}
        style={styles.message}
      >
        <NobixEmptyOrders width={76} height={68} testID="noOrdersImage" style={styles.drawing} />
        <AuthActionButtonGroup originalRoute={ERouteNames.EMPTY_ORDERS} areButtonsInReverseOrder />
      </EmptyLayoutContent>
      <FilledButton text={text} testID={text} onPress={startOrder} style={styles.nobixButton} textStyle={asWritten} />
    </>
  );
}

/**
 * Takes only `hasStore`: in this view the subtitle is the same for guests and signed-in customers.
 */
function DefaultEmptyOrders({ hasStore }: Props) {
  const startOrder = useStartOrder(hasStore, () => logStartAnOrder(CTA_START_ORDER_LABELS.ORDERS));

  return (
    <>
      <EmptyLayoutContent
        title={t('orders.emptyOrdersTitle')}
        subtitle={t('orders.emptyOrdersSubtitle')}
        titleTestID="noOrdersHeading"
        subtitleTestID="noOrdersText"
        style={styles.message}
      >
        <EmptyStatePicture testID="noOrdersImage" />
      </EmptyLayoutContent>
      <StartOrderButton onPress={startOrder} textStyle={brandedCommonStyle.filledBtnTxt} />
    </>
  );
}

/**
 * Resolved once, outside of rendering, so `BrandView` is the same component type in each render
 * and React keeps its state instead of mounting it anew. A brand without an entry in the map gets
 * `DefaultEmptyOrders`.
 */
const BrandView = byBrand(
  { [BRAND_IDS.ZAQ]: ZAQEmptyOrders, [BRAND_IDS.Nobix]: NobixEmptyOrdersView },
  DefaultEmptyOrders,
);

export function EmptyOrders() {
  // Reduced to a boolean in the selector, so a switch from one store to another doesn't render
  // this again; only gaining or losing a store does.
  const hasStore = useAppSelector((state) => !!select.user.storeId(state));
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  // Don't say that there are no orders while the app is still checking whether the last order was placed.
  const hasPendingOrder = useAppSelector((state) => !!select.order.orders(state).pending);
  // Signed-in customers get a text of their own, since for them an empty list comes from their
  // history on the server, while a guest may have orders in an account.
  const subtitle = isLoggedIn ? t('orders.signedInEmptyOrdersSubtitle') : t('orders.emptyOrdersSubtitle');

  return (
    <>
      <OrdersHeading testID="noOrdersTabHeading" showDivider />
      {hasPendingOrder ? null : <BrandView hasStore={hasStore} subtitle={subtitle} />}
    </>
  );
}

/**
 * `message` takes all the height that is left, which centres the text and pushes the button after
 * it to the bottom edge.
 */
const styles = StyleSheet.create({
  message: { flex: 1, justifyContent: 'center' },
  nobixTitle: { color: palette.common.black },
  nobixText: { ...size(16, 20), marginTop: 8 },
  drawing: { marginTop: 24 },
  nobixButton: { height: MEDIUM_BUTTON_HEIGHT, marginHorizontal: SCREEN_HORIZONTAL_PADDING, marginBottom: 12 },
});
