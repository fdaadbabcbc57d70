import type { RemoteKey } from '@/core/configuration/remoteKeys';
import type { REQUEST_CODE } from '@/core/kinds/requestCode';
import type { ImageKey } from '@/ui/images';
import type { CardType } from '../vocabulary/cardType';
import type { InsuranceManagerShape } from '../vocabulary/managerShape';

/** Something that the customer can do with the open policy. */
export interface InsuranceManagerButton {
  title: string;
  subtitle?: string;
  /** A logo in place of the title. */
  iconTitle?: ImageKey;
  activeImage: ImageKey;
  inactiveImage?: ImageKey;
  /** False where the policy doesn't have the service. */
  active?: boolean;
  type: CardType;
  /** While such a request is pending, it can't be made again. */
  requestCode?: REQUEST_CODE;
  /** Turns the button off from afar. */
  remoteConfiguration?: RemoteKey;
}

export interface InsuranceManagerSection<Entry = InsuranceManagerButton> {
  title: string;
  columns: number;
  shape: InsuranceManagerShape;
  /** One row with all the buttons. */
  data: [Entry[]];
}
