import { InsuranceManagerShape } from '@/policies/model/vocabulary/managerShape';
import { getView } from '@/ui/theme';

const columns = {
  [InsuranceManagerShape.circular]: { phone: 3, tablet: 6 },
  [InsuranceManagerShape.square]: { phone: 2, tablet: 3 },
  [InsuranceManagerShape.squareSmall]: { phone: 3, tablet: 6 },
};

/** As wide as lets a row of cards fill the window. */
export const getCardWidth = (shape: InsuranceManagerShape, width: number, isTabletView: boolean) => {
  const { paddingCorner, spacingNormal } = getView(isTabletView);
  const count = columns[shape][isTabletView ? 'tablet' : 'phone'];
  const exact = (width - 2 * paddingCorner - (count - 1) * spacingNormal) / count;
  // A hair too wide, and the last card of the row has no room.
  return Math.floor(exact * 10) / 10;
};
