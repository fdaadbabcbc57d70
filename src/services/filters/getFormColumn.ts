import { getView } from '@/ui/theme';

/** Style of the column that the filter form and its title share on wide screens. */
export const getFormColumn = (isTablet: boolean) =>
  ({ alignSelf: 'center', maxWidth: 600 + 2 * getView(isTablet).paddingCorner, width: '100%' }) as const;
