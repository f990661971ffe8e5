import {
  type ApplicationConfig,
  type AppVersionResponse,
  EInstructionType,
  EOrderOption,
  EPickUpOptions,
  GeolocationErrorData,
  type PickUpInstruction,
} from '@corvane/core/domain';
import { z } from 'zod';
import type { Brand } from '../brand';
import type { AddEndpoint } from '../http/backEnd';
import { pageUrl } from './links';

type Outcome = 'current' | 'updateRequired' | 'regionRefused';

const steps = (serviceType: string, instructions: string[], isGo?: boolean): PickUpInstruction[] =>
  instructions.map((instruction) => ({ instruction, type: EInstructionType.DEFAULT, serviceType, isGo }));

const { GUEST, AUTHENTICATED_MOBILE, AUTHENTICATED_CHECKED_IN, AUTHENTICATED_LOCATION_NOT_SHARED } = EInstructionType;

const STALL_STEPS: [EInstructionType, string[]][] = [
  [GUEST, ['Park in any free stall.', 'Press the red button and give your name.']],
  [AUTHENTICATED_MOBILE, ['Park in any free stall.', 'Check in here with its number.']],
  [AUTHENTICATED_CHECKED_IN, ['You are checked in.', 'A carhop is on the way.']],
  [
    AUTHENTICATED_LOCATION_NOT_SHARED,
    ['Park in any free stall.', 'Press the red button, and say that you ordered in the app.'],
  ],
];

const PICKUP_INSTRUCTIONS = [
  ...steps(EInstructionType.DEFAULT, ['Come in at your pickup time.', 'Give your name at the counter.'], false),
  ...steps(EPickUpOptions.CARRY_OUT, ['Come to the pickup shelf.', 'Take the bag with your name on it.'], true),
  ...steps(EPickUpOptions.DRIVE_THROUGH, ['Pull into the drive-thru lane.', 'Give your name at the speaker.']),
  ...steps(EPickUpOptions.STALL, ['Park in any free stall.', 'Check in with its number, and we come to you.']),
  ...steps(EPickUpOptions.PATIO, ['Take any free table.', 'Check in with its number, and we come to you.']),
  ...steps(EOrderOption.DELIVERY, ['We hand your order to a courier.', 'Keep your phone nearby in case they call.']),
  ...steps(EPickUpOptions.MOBILEEXPRESS, ['Take the express lane.', 'Check in with the number on its sign.']),
  ...STALL_STEPS.flatMap(([type, lines]) => steps(EPickUpOptions.STALL, lines).map((step) => ({ ...step, type }))),
];

const SHARED_CONFIG: ApplicationConfig = {
  name: 'Sandbox',
  enableProductQuantifier: true,
  enableFavoriteItems: true,
  enableSocialSharing: true,
  noTipOptionAllowed: true,
  disableUnavailableMenuService: false,
  disablePayWithGiftCard: false,
  pickUpInstructions: PICKUP_INSTRUCTIONS,
};

const CONFIGS: Record<Brand, ApplicationConfig> = {
  MERVOS: SHARED_CONFIG,
  ZAQ: SHARED_CONFIG,
  NOBIX: {
    ...SHARED_CONFIG,
    shouldShowTeacherVerification: true,
    disableSplitPayment: false,
    disableReloadGiftCard: false,
    minReloadAmount: 5,
    maxReloadAmount: 100,
    suggestReloadAmountOptions: { 1: 10, 2: 25, 3: 50 },
  },
};

type Switch = {
  [Name in keyof ApplicationConfig]-?: boolean extends ApplicationConfig[Name] ? Name : never;
}[keyof ApplicationConfig];

/** The app's own defaults, which it uses if the back end doesn't send a switch. */
const UNSENT: Record<Switch, boolean> = {
  enableApplePay: true,
  enableGooglePay: true,
  enableBranchIO: true,
  enableOA: true,
  enableProductQuantifier: false,
  enableFavoriteItems: false,
  enableSocialSharing: false,
  enableExclusivePerksCTA: false,
  enableBadges: true,
  enableStoreFrontDelivery: true,
  enablePickupOptions: true,
  shouldShowTeacherVerification: false,
  noTipOptionAllowed: false,
  disableUnavailableMenuService: true,
  disableReloadGiftCard: true,
  disableMParticle: false,
  disablePayWithGiftCard: true,
  disableSplitPayment: true,
  disablePromocodeMessage: false,
  disableTips: false,
};

export function createAppVersionControls() {
  const changes: ApplicationConfig = {};
  let outcome: Outcome = 'current';
  return {
    setOutcome(next: Outcome): void {
      outcome = next;
    },
    /** Overrides sample values, for all brands. */
    setConfig: (values: ApplicationConfig): void => void Object.assign(changes, values),
    /** Inverts the brand's switches for all brands, except `enableOA`, without which nobody could order. */
    turnConfig(brand: Brand): void {
      const present = { ...UNSENT, ...this.configOf(brand) };
      const names = Object.keys(UNSENT) as Switch[];
      for (const name of names) if (name !== 'enableOA') changes[name] = !present[name];
      Object.assign(changes, { disableJoinNowBanner: 'Both' });
    },
    outcome: (): Outcome => outcome,
    configOf: (brand: Brand): ApplicationConfig => ({ ...CONFIGS[brand], ...changes }),
  };
}

export function addAppVersionRoute(
  endpoint: AddEndpoint,
  url: string,
  version: ReturnType<typeof createAppVersionControls>,
): void {
  endpoint(
    'GET /appVersion',
    { query: { version: z.string().regex(/^\d+(\.\d+)*/), platform: z.enum(['android', 'ios']) } },
    ({ brand, query, reply }): AppVersionResponse | string => {
      if (version.outcome() === 'regionRefused') {
        reply.code(451).type('application/json');
        return JSON.stringify(GeolocationErrorData.RESTRICTED_GEO_ERROR);
      }
      return {
        UPDATE_REQUIRED: version.outcome() === 'updateRequired',
        appLink: pageUrl(url, brand, query.platform === 'ios' ? 'app-store' : 'play-store'),
        config: version.configOf(brand),
      };
    },
  );
}
