/*
 * Provides the pickup and delivery tabs in the brand's version, with pickup first.
 */
import { EOrderOption } from '@corvane/core';
import type { IconName } from '@corvane/ui-kit';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { t } from '../../locales/t';

/** Without `text`, the tab shows `name`. */
export type OrderOptionTab = { name: EOrderOption; icon: IconName; iconSize?: number; text?: string };

/**
 * `OrderButton` uses this icon too, so a change here affects the tabs and the button alike.
 */
export const pickupIcon = byBrand<IconName>({ [BRAND_IDS.ZAQ]: 'pickup-1' }, 'pickup');

const COMMON_ORDER_OPTIONS: OrderOptionTab[] = [
  { name: EOrderOption.PICKUP, icon: pickupIcon },
  { name: EOrderOption.DELIVERY, icon: 'car', iconSize: 18 },
];

/**
 * These texts are translated once, when the module loads, so the language must be set by then, and
 * a later switch doesn't change them.
 */
const NOBIX_ORDER_OPTIONS: OrderOptionTab[] = [
  { name: EOrderOption.PICKUP, icon: pickupIcon, text: t('locations.switchToPickup') },
  { name: EOrderOption.DELIVERY, icon: 'car', text: t('locations.switchToDelivery') },
];

export const brandedOrderOptions = byBrand({ [BRAND_IDS.Nobix]: NOBIX_ORDER_OPTIONS }, COMMON_ORDER_OPTIONS);
