import { ECommunicationModalType } from '../domain/enums/content';
import type { CommunicationModalContent } from '../domain/records/loyaltyContent';

/** Several modals can have the id "adhoc", so their dates are added. */
export function normalizeModalId(modal?: Pick<CommunicationModalContent, 'id' | 'dateRange'>): string {
  if (modal?.id !== ECommunicationModalType.AdHoc || !modal.dateRange) return modal?.id ?? '';
  return `${modal.id}${modal.dateRange.startDate}${modal.dateRange.endDate}`;
}
