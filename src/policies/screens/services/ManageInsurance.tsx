import type { ReactElement } from 'react';
interface Props {
  onClose: () => void;
}

/** All that can be done with the open policy. */
export const ManageInsurance: (props: Props) => ReactElement | null = () => null;
