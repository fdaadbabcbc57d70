import { createSelector } from 'reselect';
import type { AccidentModel } from '@/policies/model/claims/accident';
import {
  CHIUSO,
  closedStatuses,
  openStatuses,
  SENZA_SEGUITO,
  statusesWithoutFollowUp,
} from '@/policies/model/claims/statuses';
import type { ImageKey } from '@/ui/images';
import { getAccidents, getDetailAccidentsSlice } from './slice';

interface Group {
  archiveKey: string;
  key: string;
  icon: ImageKey;
  title: string;
  statuses: readonly string[];
}

const groups: Group[] = [
  {
    archiveKey: 'auto',
    key: 'open',
    icon: 'ic_insurance_auto',
    title: 'Sinistri aperti',
    statuses: openStatuses,
  },
  {
    archiveKey: 'home',
    key: 'closed',
    icon: 'ic_insurance_home',
    title: 'Sinistri chiusi',
    statuses: closedStatuses,
  },
  {
    archiveKey: 'saves',
    key: 'withoutFollow',
    icon: 'ic_insurance_saves',
    title: 'Sinistri senza seguito',
    statuses: statusesWithoutFollowUp,
  },
];

const groupBy = (keyName: 'key' | 'archiveKey', accidents: AccidentModel[] = []) =>
  groups.map(({ icon, title, statuses, [keyName]: key }) => ({
    key,
    icon,
    title,
    data: accidents.filter(({ result }) => statuses.includes(result)),
  }));

/** All claims of the customer, by status. */
export const getArchiveAccidents = createSelector([getAccidents], (accidents) =>
  groupBy('archiveKey', accidents),
);

/** Claims of the open policy by status. While they load, the groups are empty. */
export const getAccidentsByInsurance = createSelector(
  [getDetailAccidentsSlice],
  ({ loading, error, data }) => {
    if (loading) return { loading, data: groupBy('key') };
    return error ? { loading, error } : { loading, error, data: groupBy('key', data) };
  },
);

/** Claims of the open policy that aren't closed. */
export const getAccidentsOpened = createSelector([getDetailAccidentsSlice], ({ loading, error, data }) => {
  if (loading) return { loading, error: false };
  const open = error ? [] : data?.filter(({ result }) => result !== CHIUSO && result !== SENZA_SEGUITO);
  return open?.length ? { loading, error, data: open } : { loading, error };
});
