import type { AlertButton } from '../alert/AlertButton';
import type { AppStateName } from '../appState/appState';
import type { PermissionStatus } from '../permissions/permissionTypes';
import type { PushStatus } from '../permissions/pushTypes';
import type { Coordinates } from '../position/position';
import { createEmitter } from '../standIn/createEmitter';
import type { ToastShowParams } from '../toast/toastPresenter';

function aFreshPhone() {
  return {
    /** Where the phone is; downtown Chicago, among the sandbox's restaurants. Absent: no fix. */
    position: { latitude: 41.8837, longitude: -87.6324 } as Coordinates | undefined,
    /** The phone looks for its position until this resolves. */
    positionSearch: undefined as Promise<void> | undefined,
    permissions: { location: 'denied', camera: 'denied' } as Record<string, PermissionStatus>,
    isLocationOn: true,
    isLocationPrecise: true,
    pushStatus: -1 as PushStatus,
    /** What the customer answers when the system asks for a permission. */
    allowsWhenAsked: true,
    /** What the customer types into the sign-in page. Absent: they close it. */
    signInForm: { email: 'alex@example.com', password: 'sandbox' } as Record<string, string> | undefined,
    hasBrowser: true,
    /**
     * The photo library. The first is also what the customer picks, and what the camera sees. `fileSize` is the
     * original's, and `copySize` that of the file at `uri` (MediaHandler.kt).
     */
    photos: [] as { uri: string; fileSize?: number; copySize?: number }[],
    deletedPhotos: [] as unknown[],
    isOnline: true,
    appState: 'active' as AppStateName,
    /** The address in the activity's intent (IntentModule.kt), for as long as the activity lives. */
    initialLink: null as string | null,
    /** The customer has answered the privacy question. */
    keyValues: new Map([['consent', '{}']]),
    files: new Map([['installed', '']]),
    secrets: new Map<string, string>(),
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
  };
}

function createPhone() {
  const events = {
    appState: createEmitter<AppStateName>(),
    network: createEmitter<boolean>(),
    link: createEmitter<string>(),
  };
  const phone = {
    ...aFreshPhone(),
    events,
    isAndroid: () => JSON.parse(process.env.BUILD_VALUES ?? '{}').PLATFORM_OS !== 'ios',
    reset(): void {
      Object.assign(phone, aFreshPhone());
      globalThis.serviceCalls = [];
    },
    setAppState(state: AppStateName): void {
      phone.appState = state;
      events.appState.emit(state);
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
  return phone;
}

declare global {
  var testPhone: ReturnType<typeof createPhone> | undefined;
}

globalThis.testPhone ??= createPhone();

/** The device under test, reset before each test. Global, so that it outlives a restart of the app's modules. */
export const phone = globalThis.testPhone;
