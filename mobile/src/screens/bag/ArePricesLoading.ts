import { createContext } from 'react';

/** Whether a change of the bag has opened its prices, so that skeletons cover them until the new discount has come. */
export const ArePricesLoading = createContext(false);
