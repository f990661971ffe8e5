import type { AlertButton } from '../alert/AlertButton';
import type { AppStateName } from '../appState/appState';
import type { PermissionStatus, PushStatus } from '../permissions/permissionTypes';
import type { Coordinates } from '../position/position';
import { createEmitter } from '../standIn/createEmitter';
import type { ToastShowParams } from '../toast/toastPresenter';

function aFreshPhone() {
  return {
    /** Where the phone is; downtown Chicago, among the sandbox's restaurants. Absent: no fix. */
    position: { latitude: 41.8837, longitude: -87.6324 } as Coordinates | undefined,
    /** The phone looks for its position until this resolves. */
    positionSearch: undefined as Promise<void> | undefined,
    /** Milliseconds since the phone last found its position. Absent: it remembers none. */
    positionAge: undefined as number | undefined,
    permissions: { location: 'denied', camera: 'denied' } as Record<string, PermissionStatus>,
    isLocationOn: true,
    isLocationPrecise: true,
    pushStatus: -1 as PushStatus,
    /** What the customer answers when the system asks for a permission. */
    allowsWhenAsked: true,
    /** What the customer types into the sign-in page. Absent: they close it. */
    signInForm: { email: 'alex@example.com', password: 'sandbox' } as Record<string, string> | undefined,
    /** Android ends the app while the provider's page for this is open, and the page's return starts it again. */
    endsAppDuring: undefined as 'sign-in' | 'sign-out' | undefined,
    hasBrowser: true,
    /**
     * The photo library. The first is also what the customer picks, and what the camera sees. `fileSize` is the
     * original's, and `copySize` that of the file at `uri` (MediaHandler.kt).
     */
    photos: [] as { uri: string; fileSize?: number; copySize?: number }[],
    deletedPhotos: [] as unknown[],
    isOnline: true,
    appState: 'active' as AppStateName,
    /** An iPhone that is locked closes some entries of its keychain. */
    isLocked: false,
    /** Nothing of the app runs: no timer, and no answer arrives. */
    isSuspended: false,
    /** While an iPhone's app holds it, iOS does not suspend it. */
    hasBackgroundTask: false,
    /** The address in the activity's intent (IntentModule.kt), for as long as the activity lives. */
    initialLink: null as string | null,
    /** The customer has answered the privacy question. */
    keyValues: new Map([['consent', '{}']]),
    files: new Map([['installed', '']]),
    /** The addresses of pictures to share and of their folder. */
    cache: new Set<string>(),
    secrets: new Map<string, string>(),
    /** The keys of those that an iPhone lets the app read while it is locked. */
    openSecrets: new Set<string>(),
    openedUrls: [] as string[],
    alerts: [] as { title: string; message?: string; buttons: AlertButton[] }[],
    toasts: [] as ToastShowParams[],
    haptics: [] as string[],
    canShare: true,
    sharedFiles: [] as string[],
    isSplashHidden: false,
    /** The screens that the app switcher may not show. */
    hiddenScreens: new Set<string>(),
    /** Whether the pages that web views showed have left anything behind. */
    hasWebData: true,
    /** Whether pictures that the app has shown are still on disk. */
    hasPictures: true,
  };
}

function createPhone() {
  const events = {
    appState: createEmitter<AppStateName>(),
    suspension: createEmitter<boolean>(),
    network: createEmitter<boolean>(),
    link: createEmitter<string>(),
  };
  const phone = {
    ...aFreshPhone(),
    events,
    isAndroid: () => JSON.parse(process.env.BUILD_VALUES ?? '{}').PLATFORM_OS !== 'ios',
    reset(): void {
      phone.setSuspended(false);
      Object.assign(phone, aFreshPhone());
      globalThis.serviceCalls = [];
    },
    /** An iPhone's app is "inactive" on its way out (RCTAppState.mm), and soon suspended there. */
    setAppState(state: AppStateName): void {
      const tell = (next: AppStateName) => {
        phone.appState = next;
        events.appState.emit(next);
      };
      if (state !== 'background') {
        phone.isLocked = false;
        phone.setSuspended(false);
      } else if (phone.appState === 'active' && !phone.isAndroid()) tell('inactive');
      tell(state);
      suspendIfIdle();
    },
    lock(): void {
      phone.isLocked = true;
      phone.setAppState('background');
    },
    setSuspended(isSuspended: boolean): void {
      if (phone.isSuspended === isSuspended) return;
      phone.isSuspended = isSuspended;
      events.suspension.emit(isSuspended);
    },
    /** As the app does, or iOS when the time is up. */
    endBackgroundTask(): void {
      phone.hasBackgroundTask = false;
      suspendIfIdle();
    },
    /** Resolves at the next change, or at once if there is nothing to wait for. */
    async untilSuspended(isSuspended: boolean): Promise<void> {
      if (phone.isSuspended === isSuspended) return;
      await new Promise<void>((resolve) => {
        const stop = events.suspension.subscribe(() => {
          stop();
          resolve();
        });
      });
    },
    setOnline(isOnline: boolean): void {
      phone.isOnline = isOnline;
      events.network.emit(isOnline);
    },
    openLink: (url: string): void => events.link.emit(url),
    pressAlertButton(text: string): void {
      const button = phone.alerts.at(-1)?.buttons.find((candidate) => candidate.text === text);
      if (!button) throw new Error(`The last alert has no button "${text}"`);
      button.onPress?.();
    },
  };

  function suspendIfIdle() {
    const isIdle = phone.appState === 'background' && !phone.hasBackgroundTask;
    if (isIdle && !phone.isAndroid()) phone.setSuspended(true);
  }
  return phone;
}

declare global {
  var testPhone: ReturnType<typeof createPhone> | undefined;
}

globalThis.testPhone ??= createPhone();

/** The device under test, reset before each test. Global, so that it outlives a restart of the app's modules. */
export const phone = globalThis.testPhone;
