import type { ClientRecord } from '@/access/models/clientRecord';
import type { memberships } from '../home/loyalty';
import type { PolicySample } from '../policies/policies';
import type { ProductName } from '../products';
import type { Voucher } from '../policies/refunds';

/** What the identity provider knows of somebody's account. */
type Account = 'active' | 'missing' | 'locked' | 'unconfirmed';

export interface SampleCustomer {
  /** Says to a developer what the person is good for. */
  about: string;
  code: string;
  email: string;
  agency: string;
  /** Of a company, its VAT number. */
  fiscalCode: string;
  account?: Account;
  isForeignToCompany?: true;
  /** Somebody under age may sign up with it only. */
  hasPermission?: true;
  person?: [firstName: string, lastName: string, born: string];
  phone?: string;
  address?: [type: string, street: string, number: string, cap: string, city: string, province: string];
  job?: string;
  policies?: (ProductName | PolicySample)[];
  archived?: ProductName[];
  offered?: ProductName[];
  /** How far each claim has come. */
  claims?: Partial<Record<ProductName, readonly string[]>>;
  /** Has two claims more, an open and a closed one, about which nothing else can be found out. */
  claimsWithoutDetail?: ProductName;
  loyalty?: keyof typeof memberships;
  /** Codes of services that a customer has, or lacks, whatever his policies are. */
  services?: Record<string, boolean>;
  /** For those whose segments grant vouchers. */
  vouchers?: Voucher[];
  /** Of how many places he wants to know when a storm comes. */
  weatherPlaces?: number;
  /** The agency still has to look at the new personal data that he has sent. */
  isChangingData?: true;
  /** What a phone has already earned him by telling of his steps. */
  movePoints?: number;
  more?: ClientRecord;
}
