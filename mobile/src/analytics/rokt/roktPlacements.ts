import { KETCH_OPTIONS, startWithConsent, withConsent } from '@corvane/core';
import { placements } from '@corvane/platform';
import { subscribeToRoktEvents } from './subscribeToRoktEvents';

/** When the app can show partner offers. Despite the enum's name, the view names are in `RoktSettings`. */
export enum ERoktViewName {
  order_confirmation = 'order_confirmation',
  post_check_in = 'post_check_in',
}

export type RoktSettings = {
  rokt_enabled?: boolean;
  rokt_sandbox?: boolean;
  rokt_tag_id?: string;
  rokt_view_name_order_confirmation?: string;
  rokt_view_name_post_check_in?: string;
};

export type RoktAttributes = Partial<Record<string, string>>;

let settings: RoktSettings = { rokt_sandbox: true };
let isReadyForOverlay = false;
let unsubscribe: (() => void) | undefined;
let stopWaiting: (() => void) | undefined;

const getViewName = (placement: ERoktViewName) => settings[`rokt_view_name_${placement}`];

/** Starts as soon as advertising is allowed. Call this again whenever the settings change. */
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

export const getShouldUseRokt = () => !!settings.rokt_enabled;

export const getShouldUseRoktForViewName = (placement?: ERoktViewName) =>
  getShouldUseRokt() && (!placement || !!getViewName(placement));

/** Pass true when the order details get the focus. A waiting partner offer can then open over them. */
export function setIsReadyForOverlay(isReady: boolean): void {
  isReadyForOverlay = isReady;
}

/** False as soon as an offer opens. */
export const getIsReadyForOverlay = () => isReadyForOverlay;

export const roktOverlay = (attributes: RoktAttributes, placement: ERoktViewName) =>
  withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, () => {
    const viewName = getViewName(placement);
    if (!getShouldUseRokt() || !viewName) return;
    const base = { language: 'EN', country: 'US', currency: 'USD', sandbox: String(!!settings.rokt_sandbox) };
    placements.execute(viewName, { ...base, ...attributes });
  });
