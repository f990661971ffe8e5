import { type Offer, RedemptionType } from '@corvane/core/domain';
import type { Brand } from '../brand';
import type { Catalog } from '../catalog/catalog';
import type { Clock } from '../clock';
import { perAccount } from '../customers/perAccount';
import { offerFrom } from './offerFrom';
import { AUTO_DISCOUNTS, OFFERS } from './sampleOffers';

export function createOffers(clock: Clock, catalog: Catalog) {
  return {
    /** The customer's own offers, used and ended ones too. */
    heldBy: perAccount(({ id, brand }, isSample): Offer[] =>
      OFFERS[brand]
        .slice(0, isSample ? undefined : 1)
        .map((row) => ({ ...offerFrom(row, brand, catalog, clock.now()), userOfferId: `${id}-${row.id}` })),
    ),

    automaticOf: (brand: Brand): Offer[] =>
      AUTO_DISCOUNTS[brand].map((row) => {
        const offer = offerFrom(row, brand, catalog, clock.now());
        return {
          ...offer,
          applicability: { ...offer.applicability, maxRecurrence: 0 },
          autoDiscount: true,
          redemptionType: RedemptionType.NOT_REQUIRED,
        };
      }),
  };
}
