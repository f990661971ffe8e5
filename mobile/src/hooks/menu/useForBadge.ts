import { toColor } from '@corvane/platform';
import { useColor } from '@corvane/ui-kit';
import { OPTIMIZELY_PLP_BADGE_COLOR_FLAG } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import type { MENU_TYPES } from '../../config/constants/menu';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** If there is no badge, `isBadgeValid` is false. */
export function useForBadge(kind: MENU_TYPES, itemId?: string) {
  const isEnabled = useAppSelector(select.applicationConfig.isBadgeEnabled);
  const badges = useAppSelector(select.menu.badges(kind));
  const backgroundColor = toColor(useOptimizelyDecision(OPTIMIZELY_PLP_BADGE_COLOR_FLAG));
  const textColor = useColor('common.white');

  const badge = isEnabled && itemId ? badges.find(({ itemIds }) => itemIds.includes(itemId)) : undefined;
  return {
    isBadgeValid: !!badge,
    badge: badge && backgroundColor ? { ...badge, backgroundColor, textColor } : badge,
  };
}
