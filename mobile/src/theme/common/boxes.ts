/*
 * Layout fragments to spread into larger styles. `satisfies` checks them but keeps their literal
 * types.
 */
import type { ThemeStyle } from '@corvane/ui-kit';

export const centredContent = { alignItems: 'center', justifyContent: 'center' } satisfies ThemeStyle;
export const centredRow = { flexDirection: 'row', alignItems: 'center' } satisfies ThemeStyle;
export const fullSize = { width: '100%', height: '100%' } satisfies ThemeStyle;
