import type { FastifyInstance } from 'fastify';
import { type Brand, brandSchema } from '../brand';
import { checked } from '../http/checked';
import { EXPERIMENTS, REMOTE_CONFIG } from './sampleFlags';

export type RemoteConfig = Record<string, boolean | number | string>;
export type Experiments = Record<string, { enabled: boolean; variables?: Record<string, unknown> }>;

export function createFlags() {
  const remoteConfig: RemoteConfig = {};
  const experiments: Experiments = {};
  return {
    /** Lays values over the sample ones, for every brand. */
    setRemoteConfig: (values: RemoteConfig): void => void Object.assign(remoteConfig, values),
    setExperiments: (flags: Experiments): void => void Object.assign(experiments, flags),
    remoteConfigOf: (brand: Brand): RemoteConfig => ({ ...REMOTE_CONFIG[brand], ...remoteConfig }),
    experimentsOf: (brand: Brand): Experiments => ({ ...EXPERIMENTS[brand], ...experiments }),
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
