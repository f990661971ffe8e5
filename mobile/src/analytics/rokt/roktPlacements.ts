import { KETCH_OPTIONS, startWithConsent, withConsent } from '@corvane/core';
import { placements } from '@corvane/platform';
import { subscribeToRoktEvents } from './subscribeToRoktEvents';

/**
 * When Rokt, the service for partner offers, shows its offers: after an order or after a check-in. For each value,
 * `RoktSettings` contains the name of Rokt's view.
 */
export enum ERoktViewName {
  order_confirmation = 'order_confirmation',
  post_check_in = 'post_check_in',
}

/** The settings of Rokt, the service for partner offers. */
export type RoktSettings = {
  rokt_enabled?: boolean;
  rokt_sandbox?: boolean;
  rokt_tag_id?: string;
  rokt_view_name_order_confirmation?: string;
  rokt_view_name_post_check_in?: string;
};

/** The order and customer data that is sent to Rokt, the service for partner offers. */
export type RoktAttributes = Partial<Record<string, string>>;

let settings: RoktSettings = { rokt_sandbox: true };
let isReadyForOverlay = false;
let unsubscribe: (() => void) | undefined;
let stopWaiting: (() => void) | undefined;

const getViewName = (placement: ERoktViewName) => settings[`rokt_view_name_${placement}`];

/**
 * Starts the service for partner offers as soon as advertising is allowed. Call this again whenever the settings
 * change.
 */
export function roktInitialize(newSettings: RoktSettings, appVersion: string): void {
  settings = newSettings;
  stopWaiting?.();
  stopWaiting = startWithConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, () => {
    if (!settings.rokt_enabled) return;
    placements.initialize(settings.rokt_tag_id ?? '', appVersion);
    unsubscribe?.();
    unsubscribe = subscribeToRoktEvents();
  });
}

/** Returns true if the settings turn on Rokt, the service for partner offers. */
export const getShouldUseRokt = () => !!settings.rokt_enabled;

/** Returns true if Rokt, the service for partner offers, is turned on for this placement, such as after a check-in. */
export const getShouldUseRoktForViewName = (placement?: ERoktViewName) =>
  getShouldUseRokt() && (!placement || !!getViewName(placement));

/**
 * Pass whether the order details screen is in front. If so, a waiting partner offer (advertisement) can appear over it.
 */
export function setIsReadyForOverlay(isReady: boolean): void {
  isReadyForOverlay = isReady;
}

/** Returns true if a partner offer can now open over the order details screen. False as soon as an offer opens. */
export const getIsReadyForOverlay = () => isReadyForOverlay;

/** Shows offers from Rokt, the service for partner offers, over the page, if advertising is allowed. */
export const roktOverlay = (attributes: RoktAttributes, placement: ERoktViewName) =>
  withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, () => {
    const viewName = getViewName(placement);
    if (!getShouldUseRokt() || !viewName) return;
    const base = { language: 'EN', country: 'US', currency: 'USD', sandbox: String(!!settings.rokt_sandbox) };
    placements.execute(viewName, { ...base, ...attributes });
  });
