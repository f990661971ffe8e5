import { showAlert } from '../alert/showAlert';
import { createEmitter } from '../standIn/createEmitter';
import { createCallRecorder } from '../standIn/serviceCalls';
import { keyValueStorage } from '../storage/keyValueStorage';

/** Maps each purpose, such as "analytics", to true if the customer allows it. */
export type ConsentUpdate = { purposes: Record<string, boolean> };
/** The codes of the company and the app, and the user's ids. */
export type ConsentOptions = { organizationCode: string; propertyCode: string; identities: Record<string, string> };

/** The tabs of a real service's settings page. This stand-in only shows an alert. */
export enum PreferenceTab {
  OverviewTab = 'overviewTab',
  ConsentsTab = 'consentsTab',
  SubscriptionsTab = 'subscriptionsTab',
  RightsTab = 'rightsTab',
}

/** `tab` is open first. Each `show…` field tells whether that tab exists. */
type PreferenceOptions = { tab: PreferenceTab } & Record<`show${keyof typeof PreferenceTab}`, boolean>;

const ANSWERED_KEY = 'consentService.answered';
const record = createCallRecorder('consent');
const updates = createEmitter<ConsentUpdate>();

function answer(isGranted: boolean): void {
  updates.emit({ purposes: { analytics: isGranted, behavioral_advertising: isGranted, personalization: isGranted } });
  // If this fails, the customer may be asked again at the next start.
  keyValueStorage.setItem(ANSWERED_KEY, 'true').catch(() => undefined);
}

/** A stand-in, which asks for consent in a simple alert. */
export const consentService = {
  /** Resolves with true if the question is shown, and with false if the customer has answered before. */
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
  /** A real service must repeat the answer at each start, in case saving it has failed. */
  onUpdate: updates.subscribe,
};
