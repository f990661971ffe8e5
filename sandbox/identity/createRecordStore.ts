import type { AdapterFactory, AdapterPayload } from 'oidc-provider';

/** Keeps expired records, because the identity provider checks the expiry itself. */
export function createRecordStore(): AdapterFactory {
  const kinds = new Map<string, Map<string, AdapterPayload>>();

  return (kind) => {
    const records = kinds.get(kind) ?? new Map<string, AdapterPayload>();
    kinds.set(kind, records);

    return {
      upsert: async (id, record) => void records.set(id, record),
      find: async (id) => records.get(id),
      findByUid: async (uid) => [...records.values()].find((record) => record.uid === uid),
      findByUserCode: async (code) => [...records.values()].find((record) => record.userCode === code),
      destroy: async (id) => void records.delete(id),
      async consume(id) {
        const record = records.get(id);
        if (record) record.consumed = Math.floor(Date.now() / 1000);
      },
      async revokeByGrantId(grantId) {
        for (const [id, record] of records) if (record.grantId === grantId) records.delete(id);
      },
    };
  };
}
