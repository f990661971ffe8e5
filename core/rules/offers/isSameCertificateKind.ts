import type { RewardCertificate } from '../../domain/records/loyalty';

type Named = Partial<Pick<RewardCertificate, 'id' | 'code' | 'name' | 'title'>>;

const namesOf = ({ id, code, name, title }: Named) => [id, code, name || title].filter(Boolean);

/** Whether both are of one kind. The customer's list need not have the catalog's ids and codes. */
export const isSameCertificateKind = (one: Named, other: Named): boolean =>
  namesOf(one).some((name) => namesOf(other).includes(name));
