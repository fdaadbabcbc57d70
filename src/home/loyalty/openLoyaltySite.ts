import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { device } from '@/platform/device';
import type { LoyaltySsoInfoModel } from './models/loyaltySsoInfo';

export const openLoyaltySite = ({ url = '', token = '' }: LoyaltySsoInfoModel) =>
  navigateTo(Screens.webPage, {
    uri: url,
    method: 'POST',
    headers: device.os === 'ios' ? { 'Content-Type': 'application/x-www-form-urlencoded' } : undefined,
    // Not URL-encoded: the site reads the token as it is.
    body: `p=${token}`,
  });
