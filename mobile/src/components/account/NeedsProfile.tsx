import type { ReactNode } from 'react';
import { useLoadMissingProfile } from '../../hooks/account/useLoadMissingProfile';
import { useLoadState } from '../../hooks/app/useLoadState';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { ListFallback } from '../emptyState/ListFallback';

/**
 * While the member's profile is missing, shows a loader or an error instead of the children. Their fields would be
 * empty.
 */
export function NeedsProfile({ children }: { children: ReactNode }) {
  const isUnread = useAppSelector(select.user.isProfileMissing);
  return isUnread ? <MissingProfile>{children}</MissingProfile> : children;
}

function MissingProfile({ children }: { children: ReactNode }) {
  const load = useLoadState('getUserInfo');
  const loadAgain = useLoadMissingProfile();

  return (
    <ListFallback load={load} title={t('account.profileUnread.title')} onRetry={loadAgain}>
      {children}
    </ListFallback>
  );
}
