import { useMemo } from 'react';
import { isDeepEqual } from '../rules/values/isDeepEqual';
import { useSeededState } from './useSeededState';

/** `sos` is sauce on the side; `disabled` and `disableExtra` lock the two choices. */
type SauceStatus = { sos?: boolean; extraSauce?: boolean; disabled?: boolean; disableExtra?: boolean };

/** `statuses` is keyed by sauce group id. Setters ignore a group that it lacks. */
export function useSauceStatus(statuses: Partial<Record<string, SauceStatus>>) {
  const [current, setCurrent] = useSeededState(statuses, isDeepEqual);

  // Product pages call the setters from effects that list them as dependencies.
  const setters = useMemo(() => {
    const setterOf = (field: keyof SauceStatus) => (groupId: string, value: boolean) =>
      setCurrent((all) => (all[groupId] ? { ...all, [groupId]: { ...all[groupId], [field]: value } } : all));
    return {
      setGroupSoSStatus: setterOf('sos'),
      setGroupSoSDisabledStatus: setterOf('disabled'),
      setGroupExtraStatus: setterOf('extraSauce'),
      setGroupExtraDisabledStatus: setterOf('disableExtra'),
    };
  }, [setCurrent]);

  return {
    ...setters,
    getGroupSoSStatus: (groupId: string) => current[groupId]?.sos,
    getGroupSoSDisabledStatus: (groupId: string) => current[groupId]?.disabled,
    getGroupExtraStatus: (groupId: string) => current[groupId]?.extraSauce,
    getGroupExtraDisabledStatus: (groupId: string) => current[groupId]?.disableExtra,
  };
}
