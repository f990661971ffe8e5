import { useEffect } from 'react';
import { z } from 'zod';

/** By then the bag is drawn, and the customer reads it. */
const LOAD_AFTER_MS = 1000;

/** Checkout checks contact details, and the library for that takes so long to load that the press would feel it. */
export function usePreparedCheckout(): void {
  useEffect(() => {
    const timer = setTimeout(() => void z.string(), LOAD_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
}
