import { REMOTE_FLAGS } from '@corvane/core/domain';
import type { FastifyInstance } from 'fastify';
import { type Brand, brandSchema } from '../brand';
import type { Catalog } from '../catalog/catalog';
import { checked } from '../http/checked';
import { Refusal } from '../http/Refusal';
import { exampleExperiments } from './exampleExperiments';
import { EXPERIMENTS, REMOTE_CONFIG } from './sampleFlags';

/** Settings by name, such as switches for features. Experiments are separate. */
export type RemoteConfig = Record<string, boolean | number | string>;
/** Feature flags by name. `variables` are the values that the app reads from a flag. */
export type Experiments = Record<string, { enabled: boolean; variables?: Record<string, unknown> }>;

function turned({ enabled, variables = {} }: Experiments[string]): Experiments[string] {
  const isOn = enabled && Object.values(variables).some(Boolean);
  return { enabled: !isOn, variables: Object.fromEntries(Object.keys(variables).map((name) => [name, true])) };
}

export function createFlags(catalog: Catalog) {
  const tried = new Set<string>();
  const remoteConfig: RemoteConfig = {};
  const experiments: Experiments = {};
  return {
    /** Overrides sample values, for all brands. */
    setRemoteConfig: (values: RemoteConfig): void => void Object.assign(remoteConfig, values),
    setExperiments: (flags: Experiments): void => void Object.assign(experiments, flags),
    /** Switches on an experiment that the sandbox omits by default. See `exampleExperiments` for its values. */
    tryExperiment(flag: string): void {
      if (!Object.hasOwn(exampleExperiments('MERVOS', catalog), flag))
        throw new Refusal(404, 'NOT_FOUND', `No example of ${flag}`);
      tried.add(flag);
    },
    /** Inverts this brand's values, and uses them for all brands. */
    invertRemoteConfig(brand: Brand): void {
      const present = this.remoteConfigOf(brand);
      for (const name of [...REMOTE_FLAGS, 'useV3']) remoteConfig[name] = !present[name];
    },
    /** Like `invertRemoteConfig`. Also switches on the experiments in `exampleExperiments`. */
    invertExperiments(brand: Brand): void {
      const present = Object.entries(this.experimentsOf(brand)).map(([name, flag]) => [name, turned(flag)]);
      Object.assign(experiments, exampleExperiments(brand, catalog), Object.fromEntries(present));
    },
    remoteConfigOf: (brand: Brand): RemoteConfig => ({ ...REMOTE_CONFIG[brand], ...remoteConfig }),
    experimentsOf(brand: Brand): Experiments {
      const examples = tried.size > 0 ? Object.entries(exampleExperiments(brand, catalog)) : [];
      return {
        ...EXPERIMENTS[brand],
        ...Object.fromEntries(examples.filter(([flag]) => tried.has(flag))),
        ...experiments,
      };
    },
  };
}

export function addFlagRoutes(server: FastifyInstance, flags: ReturnType<typeof createFlags>): void {
  server.get<{ Params: { brand: string } }>('/remote-config/:brand', async ({ params }) =>
    flags.remoteConfigOf(checked('brand', brandSchema, params.brand)),
  );

  server.get<{ Params: { brand: string } }>('/experiments/:brand', async ({ params }) => {
    const entries = Object.entries(flags.experimentsOf(checked('brand', brandSchema, params.brand)));
    return Object.fromEntries(
      entries.map(([key, flag]) => [key, { ruleKey: 'everyone', variationKey: flag.enabled ? 'on' : 'off', ...flag }]),
    );
  });
}
