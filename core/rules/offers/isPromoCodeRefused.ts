import type { PromoCodeError } from '../../domain/records/apiError';
import { failureKind } from '../errors/failureKind';
import { textAt } from '../values/isRecord';

/** The back end's promo code service has failed, so the code may be valid. */
const SERVICE_FAILED = 'EXTERNAL_ERR';

/** False if the back end hasn't checked the code, for example in an outage. */
export const isPromoCodeRefused = (error: unknown): error is PromoCodeError =>
  failureKind(error) === 'rejected' && textAt(error, 'errorCode') !== SERVICE_FAILED;
