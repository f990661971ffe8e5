import { buildValues } from '../build/buildValues';
import { fetchJson } from '../http/fetchJson';
import { createEmitter } from '../standIn/createEmitter';
import { recorderFor } from '../standIn/serviceCalls';

export type ExperimentUser = { id: string; attributes?: Record<string, unknown> };
export type ExperimentDecision = {
  flagKey: string;
  enabled: boolean;
  variables: Record<string, unknown>;
  ruleKey: string | null;
  variationKey: string | null;
  /** Why no rule decided: the client is not ready, or the flag is unknown. */
  reasons: string[];
};
export type ExperimentClient = ReturnType<typeof createExperimentClient>;

type Flags = Record<string, Partial<Omit<ExperimentDecision, 'flagKey' | 'reasons'>>>;

const record = recorderFor('experiments');

function toDecision(flagKey: string, flags: Flags | undefined): ExperimentDecision {
  const flag = flags?.[flagKey];
  const reason = flags ? `No flag was found for key "${flagKey}".` : 'The experiment client is not ready.';
  const reasons = flag ? [] : [reason];
  return { flagKey, enabled: false, variables: {}, ruleKey: null, variationKey: null, ...flag, reasons };
}

/** Loads the flags at once and again every `refreshMs`, until `close`. */
export function createExperimentClient({ sdkKey, refreshMs }: { sdkKey: string; refreshMs: number }) {
  const changes = createEmitter();
  const newDecisions = createEmitter<ExperimentDecision>();
  const decisions = new Map<string, ExperimentDecision>();
  let flags: Flags | undefined;
  let user: ExperimentUser | undefined;

  function forgetDecisions(): void {
    decisions.clear();
    changes.emit();
  }

  async function load(): Promise<void> {
    const url = `${buildValues.EXPERIMENTS_URL}/${encodeURIComponent(sdkKey)}`;
    // While the service is away the last flags stay; the next refresh tries again.
    const loaded = await fetchJson<Flags>(url).catch(() => flags);
    if (JSON.stringify(loaded) === JSON.stringify(flags)) return;
    flags = loaded;
    forgetDecisions();
  }

  const firstLoad = load();
  const timer = setInterval(load, refreshMs);

  return {
    isReady: (): boolean => flags !== undefined,
    /** Resolves when the first load has ended, well or badly. */
    whenSettled: (): Promise<void> => firstLoad,
    /** The same record until the flags or the user change, so it can be a `useSyncExternalStore` snapshot. */
    decide(flagKey: string): ExperimentDecision {
      const known = decisions.get(flagKey);
      if (known) return known;
      const decision = toDecision(flagKey, flags);
      decisions.set(flagKey, decision);
      // Later, because a decision is asked for while drawing.
      if (flags?.[flagKey]) Promise.resolve().then(() => newDecisions.emit(decision));
      return decision;
    },
    user: (): ExperimentUser | undefined => user,
    setUser(next: ExperimentUser): void {
      if (JSON.stringify(next) === JSON.stringify(user)) return;
      record('setUser', next);
      user = next;
      forgetDecisions();
    },
    track: (eventKey: string, userId?: string, attributes?: object, tags?: object) =>
      record('track', eventKey, userId, attributes, tags),
    onChange: changes.subscribe,
    onDecision: newDecisions.subscribe,
    close: (): void => clearInterval(timer),
  };
}
