import type { RewardCertificate } from '../../domain/records/loyalty';

type Named = Partial<Pick<RewardCertificate, 'id' | 'code' | 'name' | 'title'>>;

const namesOf = ({ id, code, name, title }: Named) => [id, code, name || title].filter(Boolean);

/** Compares names, too, because a bought certificate may share only the name with its catalog entry. */
export const isSameCertificateKind = (one: Named, other: Named): boolean =>
  namesOf(one).some((name) => namesOf(other).includes(name));
