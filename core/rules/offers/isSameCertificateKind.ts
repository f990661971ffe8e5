import type { RewardCertificate } from '../../domain/records/loyalty';

type Named = Partial<Pick<RewardCertificate, 'id' | 'code' | 'name' | 'title'>>;

const namesOf = ({ id, code, name, title }: Named) => [id, code, name || title].filter(Boolean);

/**
 * True if both are certificates of the same kind. One common id, code or name is enough, because a certificate in the
 * customer's list may lack the id and the code that it has in the catalog.
 */
export const isSameCertificateKind = (one: Named, other: Named): boolean =>
  namesOf(one).some((name) => namesOf(other).includes(name));
