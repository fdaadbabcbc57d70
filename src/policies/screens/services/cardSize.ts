/*
 * Computes how wide a service card is, from its shape, the window and the kind of device.
 */
import { InsuranceManagerShape } from '@/policies/model/vocabulary/managerShape';
import { getCellWidth } from '@/ui/layout/getCellWidth';
import { getView } from '@/ui/theme';

const columns = {
  [InsuranceManagerShape.circular]: { phone: 3, tablet: 6 },
  [InsuranceManagerShape.square]: { phone: 2, tablet: 3 },
  [InsuranceManagerShape.squareSmall]: { phone: 3, tablet: 6 },
};

/** Width of a card, so that a row of cards fills the window. */
export const getCardWidth = (shape: InsuranceManagerShape, width: number, isTabletView: boolean) => {
  const { paddingCorner } = getView(isTabletView);
  const count = columns[shape][isTabletView ? 'tablet' : 'phone'];
  // Only the width between the paddings is shared out. On a phone, circular cards share it between
  // 3 columns.
  return getCellWidth(width - 2 * paddingCorner, count);
};
