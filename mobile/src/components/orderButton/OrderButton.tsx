/*
 * Draws the bar with the pickup button and, where delivery is offered, a second button beside it.
 * Props and store values are gathered in `situation`, from which `pickupLabel` takes the label and
 * `pickupOpensMenu` the target, so both rest on the same facts. A press leads to the caller's
 * `navigateToMenu`, to the menu or to the list of restaurants, and an analytics event is logged
 * here just before the list opens.
 */
import { EOrderOption } from '@corvane/core';
import { GradientWrapper, Icon, type IconName } from '@corvane/ui-kit';
import type { ComponentType } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logOrderTypeEvent } from '../../analytics/events/orderType';
import { BRAND_WITH_DELIVERY_ENABLED } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { ANALYTICS_PLACEMENT } from '../../analytics/vocabulary/parameterValues';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_ICONS_ON_ORDER_CTA } from '../../config/features/home';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { FilledButton } from '../../theme/shared/appButtons';
import { openMenu } from '../../utils/navigation/openTab';
import { openStoreList } from '../../utils/stores/openLocations';
import { orderButtonStyles as look } from './orderButtonStyles';
import { pickupIcon } from './orderOptions';
import { pickupLabel, pickupOpensMenu } from './pickupRules';

type Props = {
  /** The page's name, such as "Home", for test ids and analytics. Not for screen readers. */
  accessibilityLabel: string;
  /**
   * Changes the pickup button's target, the condition for the delivery button and the bar's bottom
   * padding.
   */
  isFromLocationDetailsScreen?: boolean;
  /**
   * Defaults to true. If false, the pickup button offers to view the menu, and the icons
   * disappear.
   */
  isOrderAvailable?: boolean;
  /**
   * Receives the layout of the whole bar, not of one button.
   */
  onMeasureButtonLayout?: ViewProps['onLayout'];
  /** Called by the pickup button on a restaurant's page (`isFromLocationDetailsScreen`). */
  navigateToMenu?: () => void;
  /** The customer's variant of the pickup button's experiment, such as "startOrder". */
  optimizelyDecision?: string;
  /**
   * Has an effect only together with `optimizelyDecision`. Without a variant, the pickup button
   * opens the list of restaurants even if one is selected.
   */
  isLocationSelected?: boolean;
};

const ICON_SIZE = 16;
/**
 * Positions along the gradient from 0 to 1: the second one lies at 12% of its length.
 */
const FADE_STOPS = [0, 0.12, 1];

/**
 * Defined outside `OrderButton`, because a component created during a render would be a new type
 * each time, and React would remount the bar.
 */
const FadingBar = (props: ViewProps) => <GradientWrapper {...props} locations={FADE_STOPS} />;
const BrandedComponent = byBrand<ComponentType<ViewProps>>({ [BRAND_IDS.ZAQ]: View }, FadingBar);

/** At Mervos and Nobix, the bar floats over the page, so the page needs bottom padding. */
export function OrderButton(props: Props) {
  const { accessibilityLabel: screenName, isFromLocationDetailsScreen: isOnDetails, isOrderAvailable = true } = props;
  const { onMeasureButtonLayout, navigateToMenu, optimizelyDecision, isLocationSelected } = props;
  const { bottom: inset } = useSafeAreaInsets();
  // Selects a boolean rather than the list, so a change from one item to two causes no render
  // here.
  const hasBagItems = useAppSelector((state) => select.bag.validBagItems(state).length > 0);
  const hasBothButtons = useAppSelector(select.remoteConfig.enablePickupAndDeliveryButtons);
  const isDeliveryOn = useOptimizelyDecision(BRAND_WITH_DELIVERY_ENABLED);

  const situation = { isOrderAvailable, optimizelyDecision, isLocationSelected, hasBagItems };
  // If the flag is on but the remote setting is off, delivery still appears on the page of a
  // restaurant that takes orders, but not on other pages.
  const showsDelivery = isDeliveryOn && (isOnDetails ? isOrderAvailable : hasBothButtons);
  const showsIcons = isOrderAvailable && isBrandIn(BRANDS_WITH_ICONS_ON_ORDER_CTA);

  // The order matters: on a restaurant's page, the caller's function wins over the experiment, and
  // the event is logged only if neither of the first two cases applies.
  function orderPickup() {
    if (isOnDetails) return navigateToMenu?.();
    if (pickupOpensMenu(situation)) return openMenu();
    logOrderTypeEvent(ANALYTICS_PLACEMENT.PICKUP, screenName);
    openStoreList({ expectedTab: EOrderOption.PICKUP });
  }

  function orderDelivery() {
    logOrderTypeEvent(ANALYTICS_PLACEMENT.DELIVERY, screenName);
    openStoreList({ expectedTab: EOrderOption.DELIVERY, timestamp: Date.now() });
  }

  // Called as a function and not used as a component, for the same reason as above. The test id
  // contains the translated label: "Home" and "Delivery" give "Home - Delivery", so a new
  // translation changes the id.
  const button = (label: string, icon: IconName, onPress: () => void) => (
    <FilledButton
      text={label}
      testID={`${screenName} - ${label}`}
      onPress={onPress}
      style={[styles.button, look.button, isOnDetails && styles.buttonOnDetails]}
      textStyle={[look.label, showsDelivery && look.pairedLabel]}
    >
      {showsIcons ? <Icon name={icon} size={ICON_SIZE} color="common.white" /> : null}
    </FilledButton>
  );

  // On a restaurant's page, the bottom padding replaces the brand's: an inset of 34 gives 44, and
  // a device without an inset gets 20 + 10 = 30.
  return (
    <BrandedComponent
      onLayout={onMeasureButtonLayout}
      style={[styles.bar, look.bar, isOnDetails && { paddingBottom: (inset || 20) + 10 }]}
    >
      {button(pickupLabel(situation), pickupIcon, orderPickup)}
      {showsDelivery ? button(t('navigation.delivery.deliveryCTA'), 'car', orderDelivery) : null}
    </BrandedComponent>
  );
}

/**
 * `flex: 1` splits the bar evenly between two buttons and lets a single one fill it.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', columnGap: 8 },
  button: { flex: 1, flexDirection: 'row-reverse', paddingHorizontal: 2 },
  buttonOnDetails: { marginTop: 10 },
});
