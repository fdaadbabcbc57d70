import { isLusentaBuild } from '@/core/configuration/native';
import { partnerSites } from '@/core/configuration/partnerSites';
import { device } from '@/platform/device';
import { BlackBoxType } from '../vocabulary/blackBoxType';

/** Store page of the app for the car's black box. */
export const getBlackBoxUrl = (type?: BlackBoxType) => {
  if (type === undefined) return undefined;
  const { corvena, lusenta } = partnerSites.blackBoxes;
  const { octo, viasat } = isLusentaBuild() ? lusenta : corvena;
  return (type === BlackBoxType.octo ? octo : viasat)[device.os];
};
