/*
 * Shows `children` directly once the store has the profile. Until then, it passes them to
 * `ListFallback` with the load state of `getUserInfo` and a callback for another attempt.
 */
import type { ReactNode } from 'react';
import { useLoadMissingProfile } from '../../hooks/account/useLoadMissingProfile';
import { useLoadState } from '../../hooks/app/useLoadState';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { ListFallback } from '../emptyState/ListFallback';

/** Without the profile, forms in `children` would have empty fields. */
export function NeedsProfile({ children }: { children: ReactNode }) {
  const isUnread = useAppSelector(select.user.isProfileMissing);
  return isUnread ? <MissingProfile>{children}</MissingProfile> : children;
}

/**
 * As a separate component, it runs its two loading hooks only while the profile is missing, since
 * hooks can't be called conditionally inside `NeedsProfile`.
 */
function MissingProfile({ children }: { children: ReactNode }) {
  const load = useLoadState('getUserInfo');
  const loadAgain = useLoadMissingProfile();

  return (
    <ListFallback load={load} title={t('account.profileUnread.title')} onRetry={loadAgain}>
      {children}
    </ListFallback>
  );
}
