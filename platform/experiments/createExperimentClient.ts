import { waitUntilInForeground } from '../appState/waitUntilInForeground';
import { buildValues } from '../build/buildValues';
import { fetchJson } from '../http/fetchJson';
import { createEmitter } from '../standIn/createEmitter';
import { createCallRecorder } from '../standIn/serviceCalls';

/** `id` identifies this installation, not the customer's account. */
export type ExperimentUser = { id: string; attributes?: Record<string, unknown> };
/** Whether a feature is on, and with which settings (`variables`). */
export type ExperimentDecision = {
  flagKey: string;
  enabled: boolean;
  variables: Record<string, unknown>;
  ruleKey: string | null;
  variationKey: string | null;
  /** Why the flag wasn't found, for example because the client isn't ready. */
  reasons: string[];
};
/** Not sent for unknown flags, or before the flags are loaded. */
export type DecisionNotification = {
  /** Always "flag". */
  type: string;
  decisionInfo: Partial<Omit<ExperimentDecision, 'variables' | 'reasons'>> & { decisionEventDispatched?: boolean };
};
/** A stand-in, which loads feature flags, but sends no events. */
export type ExperimentClient = ReturnType<typeof createExperimentClient>;

type Flags = Record<string, Partial<Omit<ExperimentDecision, 'flagKey' | 'reasons'>>>;

const record = createCallRecorder('experiments');

function toDecision(flagKey: string, flags: Flags | undefined): ExperimentDecision {
  const flag = flags?.[flagKey];
  const reason = flags ? `No flag was found for key "${flagKey}".` : 'The experiment client is not ready.';
  const reasons = flag ? [] : [reason];
  return { flagKey, enabled: false, variables: {}, ruleKey: null, variationKey: null, ...flag, reasons };
}

const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/** Reuses the objects of unchanged flags, to avoid needless renders. */
const keepUnchanged = (known: Flags | undefined, loaded: Flags): Flags =>
  Object.fromEntries(
    Object.entries(loaded).map(([key, flag]) => [key, (isSame(known?.[key], flag) && known?.[key]) || flag]),
  );

/** Loads the flags at once, and again every `refreshMs` while the app is in the foreground. */
export function createExperimentClient({ sdkKey, refreshMs }: { sdkKey: string; refreshMs: number }) {
  const changes = createEmitter();
  const notifications = createEmitter<DecisionNotification>();
  // `useSyncExternalStore` needs the same object on each render.
  const decisions = new Map<string, ExperimentDecision>();
  let flags: Flags | undefined;
  let user: ExperimentUser | undefined;

  function forgetDecisions(): void {
    decisions.clear();
    changes.emit();
  }

  // Components read flags while they render, when a listener must not change state.
  function notifyLater({ flagKey, enabled, ruleKey, variationKey }: ExperimentDecision): void {
    const decisionInfo = { flagKey, enabled, ruleKey, variationKey, decisionEventDispatched: ruleKey !== null };
    void Promise.resolve().then(() => notifications.emit({ type: 'flag', decisionInfo }));
  }

  async function load(): Promise<void> {
    const url = `${buildValues.EXPERIMENTS_URL}/${encodeURIComponent(sdkKey)}`;
    // If the request fails, keep the last flags until the next refresh.
    const loaded = await fetchJson<Flags>(url).catch(() => flags);
    if (isSame(loaded, flags)) return;
    flags = loaded && keepUnchanged(flags, loaded);
    forgetDecisions();
  }

  async function refresh(): Promise<void> {
    await waitUntilInForeground();
    if (isClosed) return;
    timer = setTimeout(refresh, refreshMs);
    await load();
  }

  const firstLoad = load();
  let isClosed = false;
  let timer = setTimeout(refresh, refreshMs);

  return {
    isReady: (): boolean => flags !== undefined,
    /** Also resolves if the first attempt to load the flags has failed. */
    whenSettled: (): Promise<void> => firstLoad,
    decide(flagKey: string): ExperimentDecision {
      const decision = decisions.get(flagKey) ?? toDecision(flagKey, flags);
      decisions.set(flagKey, decision);
      if (flags?.[flagKey]) notifyLater(decision);
      return decision;
    },
    user: (): ExperimentUser | undefined => user,
    setUser(next: ExperimentUser): void {
      if (isSame(next, user)) return;
      record('setUser', next);
      user = next;
      forgetDecisions();
    },
    track: (eventKey: string, userId?: string, attributes?: object, tags?: object) =>
      record('track', eventKey, userId, attributes, tags),
    onChange: changes.subscribe,
    onDecision: notifications.subscribe,
    close(): void {
      isClosed = true;
      clearTimeout(timer);
    },
  };
}
