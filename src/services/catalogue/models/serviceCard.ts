import { ServiceType } from '@/core/kinds/serviceType';
import { catalogue, type ServiceLook, ServiceMenu } from './catalogue';
import { CodiceServizio } from './codiceServizio';

interface ProductInfo {
  productName?: string;
  hasGuaranteeService: boolean;
}

export interface ServiceCardModel extends ServiceLook {
  /** Whether the service is enabled for the customer. */
  active: boolean;
  /** Only set for the telemedicine that comes with a policy. */
  info?: { hasGuaranteeService: boolean };
}

/** Defaults, also for codes that this version of the app doesn't know. */
const unknown: ServiceCardModel = {
  active: false,
  service: ServiceType.bookingDr,
  menu: ServiceMenu.accident,
  position: 10,
  title: '',
  activeImage: 'placeholder',
};

export class ServiceCardModel {
  constructor(code: string, active: boolean, product?: ProductInfo) {
    const look = catalogue[code];
    Object.assign(this, unknown, look, { active: !!look && (look.isAlwaysActive ?? active) });
    if (code !== CodiceServizio.medvolaProduct || !product) return;
    this.title = product.productName || this.title;
    this.info = { hasGuaranteeService: product.hasGuaranteeService };
  }
}
