import { createContext, type ReactNode, use } from 'react';
import { BuildConfig } from './BuildConfig';
import { isBrandIn } from './brand';
import type { BrandId, BrandList } from './brandIds';

const BrandContext = createContext(BuildConfig.BRAND);

/** The app passes `BuildConfig.BRAND`, and a test can pass another brand. */
export function FlagsProvider({ brandFlag, children }: { brandFlag: string; children: ReactNode }) {
  return <BrandContext value={brandFlag}>{children}</BrandContext>;
}

/** Like `isBrandIn`, but tests can set another brand with the `FlagsProvider`. */
export function useBrandFlag(brands: BrandList | BrandId): boolean {
  return isBrandIn(brands, use(BrandContext));
}

type FlagProps = { brands: BrandList | BrandId; condition?: boolean; children: ReactNode };

export function Flag({ brands, condition = true, children }: FlagProps) {
  return useBrandFlag(brands) && condition ? children : null;
}
