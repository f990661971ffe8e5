import { KETCH_OPTIONS, startWithConsent, withConsent } from '@corvane/core';
import { placements } from '@corvane/platform';
import { subscribeToRoktEvents } from './subscribeToRoktEvents';

/**
 * The moments at which the app can show partner offers from the service Rokt. Despite the enum's name, the view names
 * are in `RoktSettings`.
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
 * Pass true when the order details screen gets the focus. A waiting partner offer (advertisement) can then open over
 * this screen.
 */
export function setIsReadyForOverlay(isReady: boolean): void {
  isReadyForOverlay = isReady;
}

/** Returns true if a partner offer can now open over the order details screen. False as soon as an offer opens. */
export const getIsReadyForOverlay = () => isReadyForOverlay;

/** Shows partner offers from the service Rokt over the page, if advertising is allowed. */
export const roktOverlay = (attributes: RoktAttributes, placement: ERoktViewName) =>
  withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, () => {
    const viewName = getViewName(placement);
    if (!getShouldUseRokt() || !viewName) return;
    const base = { language: 'EN', country: 'US', currency: 'USD', sandbox: String(!!settings.rokt_sandbox) };
    placements.execute(viewName, { ...base, ...attributes });
  });
