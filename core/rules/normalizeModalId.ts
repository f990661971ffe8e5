import { ECommunicationModalType } from '../domain/enums/content';
import type { CommunicationModalContent } from '../domain/records/loyaltyContent';

/** Tells a loyalty modal from all others: the campaigns share one id, and differ by their dates. */
export function normalizeModalId(modal?: Pick<CommunicationModalContent, 'id' | 'dateRange'>): string {
  if (modal?.id !== ECommunicationModalType.AdHoc || !modal.dateRange) return modal?.id ?? '';
  return `${modal.id}${modal.dateRange.startDate}${modal.dateRange.endDate}`;
}
