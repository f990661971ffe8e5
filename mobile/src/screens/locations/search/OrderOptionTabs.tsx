/*
 * Renders the tabs that switch between the order options, or nothing if the brand has no such tabs
 * or its conditions aren't met. It keeps no state: the caller passes the active tab and learns of
 * a press through `onTabPress`. ZAQ shows the full set, and the brands with the toggler show only
 * the tabs to which the customer can switch.
 */
import { EOrderOption } from '@corvane/core';
import { Tabs } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { BRAND_WITH_DELIVERY_ENABLED } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import { brandedOrderOptions } from '../../../components/orderButton/orderOptions';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_ORDER_OPTION_TOGGLER } from '../../../config/features/locations';
import { theme } from '../../../theme/navigationTheme';

type OrderOptionTabsProps = { activeTab: EOrderOption; onTabPress: (tab: EOrderOption) => void };

/** `Nobix` hides the active tab, because its tabs say "Switch to Pick Up" and "Switch to Delivery". */
export function OrderOptionTabs({ activeTab, onTabPress }: OrderOptionTabsProps) {
  const isDeliveryOn = useOptimizelyDecision(BRAND_WITH_DELIVERY_ENABLED);
  const showsBoth = isBrandIn(BRAND_IDS.ZAQ);
  // With the flag off, the toggler still shows while delivery is active, so a customer who is
  // already on that tab can leave it.
  const showsOther =
    isBrandIn(BRANDS_WITH_ORDER_OPTION_TOGGLER) && (isDeliveryOn || activeTab === EOrderOption.DELIVERY);
  if (!showsBoth && !showsOther) return null;

  const tabs = brandedOrderOptions.filter(({ name }) => showsBoth || name !== activeTab);
  return <Tabs tabs={tabs} activeTab={activeTab} onTabPress={onTabPress} style={styles.band} />;
}

const styles = StyleSheet.create({ band: { paddingHorizontal: 20, backgroundColor: theme.light.colors.header } });
