import type { AlertButton } from '../alert/AlertButton';
import type { AppStateName } from '../appState/appState';
import type { PermissionStatus, PushStatus } from '../permissions/permissionTypes';
import type { Coordinates } from '../position/position';
import { createEmitter } from '../standIn/createEmitter';
import type { ToastShowParams } from '../toast/toastPresenter';

function aFreshPhone() {
  return {
    /** Downtown Chicago, near the sandbox's restaurants. `undefined` if there is no GPS fix. */
    position: { latitude: 41.8837, longitude: -87.6324 } as Coordinates | undefined,
    /** If set, the current position is only found after this promise has resolved. */
    positionSearch: undefined as Promise<void> | undefined,
    /** Of the last known position, in milliseconds. `undefined` if there is none. */
    positionAge: undefined as number | undefined,
    permissions: { location: 'denied', camera: 'denied' } as Record<string, PermissionStatus>,
    isLocationOn: true,
    isLocationPrecise: true,
    pushStatus: -1 as PushStatus,
    /** Whether the customer allows a permission when the system asks. */
    allowsWhenAsked: true,
    /** What the customer types into the sign-in page. `undefined` if they close the page. */
    signInForm: { email: 'alex@example.com', password: 'sandbox' } as Record<string, string> | undefined,
    /** Makes Android kill the app while the customer signs in or out. The test must start the app again. */
    endsAppDuring: undefined as 'sign-in' | 'sign-out' | undefined,
    hasBrowser: true,
    /** The photo picker and the camera return the one photo in this list. */
    photos: [] as { uri: string; fileSize?: number; compressedSize?: number }[],
    deletedPhotos: [] as unknown[],
    isOnline: true,
    appState: 'active' as AppStateName,
    /** While the phone is locked, the app can't read keychain entries, except those in `openSecrets`. */
    isLocked: false,
    /** While the app is suspended, no timer runs and no response arrives. */
    isSuspended: false,
    /** Keeps iOS from suspending the app. */
    hasBackgroundTask: false,
    /**
     * The URL that started the app. Stays after a restart, as on Android after a JavaScript reload (IntentModule.kt).
     */
    initialLink: null as string | null,
    /** An empty `consent` record counts as the customer's consent to analytics. */
    keyValues: new Map([['consent', '{}']]),
    files: new Map([['installed', '']]),
    /** URLs of files and folders, such as pictures to share. */
    cache: new Set<string>(),
    secrets: new Map<string, string>(),
    /** The keys of the `secrets` that the app can read while the iPhone is locked. */
    openSecrets: new Set<string>(),
    openedUrls: [] as string[],
    alerts: [] as { title: string; message?: string; buttons: AlertButton[] }[],
    toasts: [] as ToastShowParams[],
    haptics: [] as string[],
    canShare: true,
    sharedFiles: [] as string[],
    isSplashHidden: false,
    /** The ids of the screens that Android's app switcher must not show. */
    hiddenScreens: new Set<string>(),
    /** True until the app deletes what pages in web views have stored. */
    hasWebData: true,
    /** True until the app clears the disk cache of `expo-image`. */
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
    /** An iPhone suspends an app in the background, unless a background task runs. */
    setAppState(state: AppStateName): void {
      const tell = (next: AppStateName) => {
        phone.appState = next;
        events.appState.emit(next);
      };
      if (state !== 'background') {
        phone.isLocked = false;
        phone.setSuspended(false);
      }
      // An iPhone reports "inactive" before "background" (RCTAppState.mm).
      if (state === 'background' && phone.appState === 'active' && !phone.isAndroid()) tell('inactive');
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
    /** Called by the app when its work is done, and by iOS when the granted time is over. */
    endBackgroundTask(): void {
      phone.hasBackgroundTask = false;
      suspendIfIdle();
    },
    /** With true, waits until the phone has suspended the app, and with false, until the app can run again. */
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

/** Reset before each test. Global, so that it survives `jest.resetModules`. */
export const phone = globalThis.testPhone;
