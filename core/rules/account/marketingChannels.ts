import type { EPromotionsOptions } from '../../domain/enums/account';
import type { CustomerPreferences, MarketingChannel } from '../../domain/records/customer';
import { fieldAt } from '../values/isRecord';

/**
 * Returns the channels, such as e-mail, on which the customer accepts offers. If the server hasn't sent them, the list
 * is empty.
 */
export const getMarketingChannels = ({ marketing }: CustomerPreferences = {}): MarketingChannel[] =>
  Array.isArray(marketing) ? marketing : [];

/**
 * True if the marketing channel has this type, such as e-mail. Some servers send a channel as a record with a `type`,
 * others as the type alone.
 */
export const isChannelOfType = (channel: MarketingChannel, type: EPromotionsOptions): boolean =>
  channel === type || fieldAt(channel, 'type') === type;

/** True if the customer has agreed to receive offers on this channel, such as e-mail. */
export const acceptsOffersBy = (type: EPromotionsOptions, preferences?: CustomerPreferences): boolean =>
  getMarketingChannels(preferences).some((channel) => isChannelOfType(channel, type));
