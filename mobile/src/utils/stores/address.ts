import type { StoreInfo } from '@corvane/core/domain';
import { joinParts } from '../texts/joinParts';

/** For example, "Chicago, IL 60601". */
export const constructAddressLine = ({ city, state, zip }: { city?: string; state?: string; zip?: string } = {}) =>
  joinParts([city, joinParts([state, zip], ' ')], ', ');

/** For example, "1 Main St, Chicago, IL 60601". */
export const constructAddress = (store?: Pick<StoreInfo, 'contactDetails'> | null) =>
  joinParts([store?.contactDetails?.addressLine1, constructAddressLine(store?.contactDetails)], ', ');
