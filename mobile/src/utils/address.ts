import type { StoreInfo } from '@corvane/core/domain';

const join = (parts: (string | undefined)[], separator: string) => parts.filter(Boolean).join(separator);

/** "Chicago, IL 60601" */
export const constructAddressLine = ({ city, state, zip }: { city?: string; state?: string; zip?: string } = {}) =>
  join([city, join([state, zip], ' ')], ', ');

/** "1 Main St, Chicago, IL 60601" */
export const constructAddress = (store?: Pick<StoreInfo, 'contactDetails'> | null) =>
  join([store?.contactDetails?.addressLine1, constructAddressLine(store?.contactDetails)], ', ');
