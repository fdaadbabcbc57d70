import { ClientType } from '@/access/models/clientType';
import type { UserModel } from '@/access/models/user';
import { isLusentaBuild } from '@/core/configuration/native';
import { pickByCompany } from '@/platform/pickByCompany';
import { settings } from '@/platform/settings';
import type { Briefing } from './briefing';
import { UserRequestInformation } from './options';

const { accident, caring, privateArea } = UserRequestInformation;

const MORNING = '102110000';
const INSURANCES = '044';

/** Backend codes of the parts of the day, by the start of their label. */
const UserRequestAvailability: Record<string, string | undefined> = {
  'primo pomeriggio': '102110001',
  'tardo pomeriggio': '102110002',
};

const UserRequestNeed: Record<string, string | undefined> = {
  [accident]: '088',
  [privateArea]: '131',
  [caring]: '159',
};

export const getUserRequestParams = (user: UserModel, briefing: Briefing) => {
  const { time = '', type = '' } = briefing;
  const partOfDay = time.split('(')[0].trim().toLowerCase();

  return {
    macrobisogno: '003',
    areaOperativa: '04',
    tipo: 'CALLMEBACK',
    direzione: 0,
    numeroPolizza: briefing.insurance ?? '',
    numeroSinistro: briefing.accident ?? '',
    oggetto: briefing.notes ?? '',
    disponibilita: UserRequestAvailability[partOfDay] ?? MORNING,
    ccuChiamante: user.ccu,
    nomeChiamante: user.clientType === ClientType.physicalPerson ? user.name : undefined,
    cognomeChiamante: user.surname,
    committente: pickByCompany(settings.callCentreClient),
    esigenza: UserRequestNeed[type] ?? INSURANCES,
    fascio: isLusentaBuild() ? 'OSTRELA' : 'TESSAVO',
    numeroTelefono: briefing.phoneNumber ?? '',
  };
};
