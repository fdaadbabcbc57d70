import type { RemoteKey } from '@/core/configuration/remoteKeys';
import type { REQUEST_CODE } from '@/core/kinds/requestCode';
import type { ImageKey } from '@/ui/images';
import type { CardType } from '../vocabulary/cardType';
import type { InsuranceManagerShape } from '../vocabulary/managerShape';

/** A service of the open policy. */
export interface InsuranceManagerButton {
  title: string;
  subtitle?: string;
  /** Logo that replaces the title. */
  iconTitle?: ImageKey;
  activeImage: ImageKey;
  inactiveImage?: ImageKey;
  /** False if the policy doesn't include the service. */
  active?: boolean;
  type: CardType;
  /** Disables the button while a request with this code is pending. */
  requestCode?: REQUEST_CODE;
  /** Remote configuration value that can turn the button off. */
  remoteConfiguration?: RemoteKey;
}

export interface InsuranceManagerSection<Entry = InsuranceManagerButton> {
  title: string;
  columns: number;
  shape: InsuranceManagerShape;
  /** A single row with all buttons. */
  data: [Entry[]];
}
