import { showAlert } from '../alert/showAlert';
import { createEmitter } from '../standIn/createEmitter';
import { createCallRecorder } from '../standIn/serviceCalls';
import { keyValueStorage } from '../storage/keyValueStorage';

/**
 * What `onUpdate` listeners receive when the customer has answered. `purposes` maps each purpose, such as "analytics",
 * to true (allowed) or false.
 */
export type ConsentUpdate = { purposes: Record<string, boolean> };
/** The argument of `consentService.start`: the codes of the company and the app, and the user's ids. */
export type ConsentOptions = { organizationCode: string; propertyCode: string; identities: Record<string, string> };

/**
 * The tabs of a real consent service's settings page. The simulated service in this file only shows an alert, without
 * tabs.
 */
export enum PreferenceTab {
  OverviewTab = 'overviewTab',
  ConsentsTab = 'consentsTab',
  SubscriptionsTab = 'subscriptionsTab',
  RightsTab = 'rightsTab',
}

/** `tab` is the tab that is open first. Each `show…` field tells whether the tab of that name is available. */
type PreferenceOptions = { tab: PreferenceTab } & Record<`show${keyof typeof PreferenceTab}`, boolean>;

const ANSWERED_KEY = 'consentService.answered';
const record = createCallRecorder('consent');
const updates = createEmitter<ConsentUpdate>();

function answer(isGranted: boolean): void {
  updates.emit({ purposes: { analytics: isGranted, behavioral_advertising: isGranted, personalization: isGranted } });
  // Ignore a failed write. The customer may then be asked for consent again at the next start.
  keyValueStorage.setItem(ANSWERED_KEY, 'true').catch(() => undefined);
}

/** Asks customers whether the app may use their data. Simulates a consent service with a simple alert. */
export const consentService = {
  /** Asks the customer for consent, unless they have answered before. Resolves with true if the question is shown. */
  async start(options: ConsentOptions): Promise<boolean> {
    record('start', options);
    const isAsking = !(await keyValueStorage.getItem(ANSWERED_KEY));
    if (isAsking) consentService.showPreferences();
    return isAsking;
  },
  setIdentities: (identities: ConsentOptions['identities']) => record('setIdentities', identities),
  showPreferences(options?: PreferenceOptions): void {
    if (options) record('showPreferences', options);
    showAlert('Your privacy', 'May we use your data for analytics, advertising and personalization?', [
      { text: 'Reject Non-Essential', onPress: () => answer(false) },
      { text: 'Accept All', onPress: () => answer(true) },
    ]);
  },
  /**
   * Passes the customer's answer to the listener, which saves it. A real consent service must do so again at each
   * start, in case saving has failed.
   */
  onUpdate: updates.subscribe,
};
