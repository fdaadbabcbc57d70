import type { ClientRecord } from '@/access/models/clientRecord';
import type { memberships } from '../home/loyalty';
import type { PolicySample } from '../policies/policies';
import type { ProductName } from '../products';
import type { Voucher } from '../policies/refunds';

/** State of the account at the identity provider. */
type Account = 'active' | 'missing' | 'locked' | 'unconfirmed';

export interface SampleCustomer {
  /** Tells developers which cases this customer covers. */
  about: string;
  code: string;
  email: string;
  agency: string;
  /** VAT number, for a company. */
  fiscalCode: string;
  account?: Account;
  isForeignToCompany?: true;
  /** Minors can sign up only with this permission. */
  hasPermission?: true;
  person?: [firstName: string, lastName: string, born: string];
  phone?: string;
  address?: [type: string, street: string, number: string, cap: string, city: string, province: string];
  job?: string;
  policies?: (ProductName | PolicySample)[];
  archived?: ProductName[];
  offered?: ProductName[];
  /** Statuses of the claims on each product. */
  claims?: Partial<Record<ProductName, readonly string[]>>;
  /** Adds an open and a closed claim whose details can't be loaded. */
  claimsWithoutDetail?: ProductName;
  loyalty?: keyof typeof memberships;
  /** Overrides which services are enabled, by code. */
  services?: Record<string, boolean>;
  /** Used only if the customer's segments include vouchers. */
  vouchers?: Voucher[];
  /** Number of places with weather alerts. */
  weatherPlaces?: number;
  /** The agency hasn't processed the customer's new personal data yet. */
  isChangingData?: true;
  /** Points that the customer has already earned by walking. */
  movePoints?: number;
  more?: ClientRecord;
}
