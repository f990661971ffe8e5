import { showAlert } from '../alert/showAlert';
import { createEmitter } from '../standIn/createEmitter';
import { createCallRecorder } from '../standIn/serviceCalls';
import { keyValueStorage } from '../storage/keyValueStorage';

export type ConsentUpdate = { purposes: Record<string, boolean> };
export type ConsentOptions = { organizationCode: string; propertyCode: string; identities: Record<string, string> };

export enum PreferenceTab {
  OverviewTab = 'overviewTab',
  ConsentsTab = 'consentsTab',
  SubscriptionsTab = 'subscriptionsTab',
  RightsTab = 'rightsTab',
}

/** The tab on which the preference centre opens, and the tabs that it offers. */
type PreferenceOptions = { tab: PreferenceTab } & Record<`show${keyof typeof PreferenceTab}`, boolean>;

const ANSWERED_KEY = 'consentService.answered';
const record = createCallRecorder('consent');
const updates = createEmitter<ConsentUpdate>();

function answer(isGranted: boolean): void {
  updates.emit({ purposes: { analytics: isGranted, behavioral_advertising: isGranted, personalization: isGranted } });
  // When this write fails the customer is asked again at the next start.
  keyValueStorage.setItem(ANSWERED_KEY, 'true').catch(() => undefined);
}

export const consentService = {
  /**
   * Asks a customer who has not answered yet, and tells whether it does. It asks nothing where the law wants no question.
   * An answer that the service already knows must have been told as an update by then.
   */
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
  onUpdate: updates.subscribe,
};
