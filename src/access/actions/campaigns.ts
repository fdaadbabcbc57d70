import { ApiPaths } from '@/core/backend/apiPaths';
import { getInitialConfiguration } from '@/core/configuration/native';
import { device } from '@/platform/device';
import {
  GET_BEHAVIOURS_ERROR,
  GET_BEHAVIOURS_LOADING,
  GET_BEHAVIOURS_SUCCESS,
  GET_CAMPAIGNS_USER_ERROR,
  GET_CAMPAIGNS_USER_LOADING,
  GET_CAMPAIGNS_USER_SUCCESS,
  GET_REFUNDS_USER_ERROR,
  GET_REFUNDS_USER_LOADING,
  GET_REFUNDS_USER_SUCCESS,
} from '../actionTypes';
import type { BehaviourModel, CampaignModel } from '../models/campaigns';
import type { UserModel } from '../models/user';

/** The customer registry has its own names for the default parameters. */
const registryCall = (path: string, clientCode?: string) => ({
  apiPath: path,
  removeDefault: true,
  requestClientCode: false,
  params: {
    canale: 'AGGREGATORI',
    codiceCompagnia: getInitialConfiguration().company_enum,
    sistemaOperativo: device.os.toUpperCase(),
    versione: '2.0.0.30',
    device: 'MOBILE',
    codiceApplicazione: 'UL001P',
    codiceClienteLoggato: clientCode,
  },
});

export const getBehavioursLoadingAction = (clientCode?: string) =>
  ({
    type: GET_BEHAVIOURS_LOADING,
    apiParams: registryCall(`${ApiPaths.getUserBehaviours}/${clientCode}/iniziative`, clientCode),
  }) as const;

export const getBehavioursSuccessAction = (behaviours?: BehaviourModel[]) =>
  ({ type: GET_BEHAVIOURS_SUCCESS, payload: behaviours }) as const;

export const getBehavioursErrorAction = () => ({ type: GET_BEHAVIOURS_ERROR }) as const;

export const getCampaignsUserLoadingAction = (clientCode?: string) =>
  ({
    type: GET_CAMPAIGNS_USER_LOADING,
    apiParams: registryCall(`${ApiPaths.getCampaignsUser}/${clientCode}/campagne`, clientCode),
  }) as const;

export const getCampaignsUserSuccessAction = (payload: {
  user: Pick<UserModel, 'hasLoyalty' | 'isRefundPresent'>;
  campaigns: CampaignModel[];
}) => ({ type: GET_CAMPAIGNS_USER_SUCCESS, payload }) as const;

export const getCampaignsUserErrorAction = () => ({ type: GET_CAMPAIGNS_USER_ERROR }) as const;

export const getRefundsUserLoadingAction = ({ clientCode, ccu }: UserModel) =>
  ({
    type: GET_REFUNDS_USER_LOADING,
    apiParams: { apiPath: ApiPaths.getRewardRefunds, params: { CodiceCliente: clientCode, CCU: ccu } },
  }) as const;

export const getRefundsUserSuccess = (
  { refunds, totalRefund }: Pick<UserModel, 'refunds' | 'totalRefund'>,
  requestedAt: number,
) => ({ type: GET_REFUNDS_USER_SUCCESS, payload: { refunds, totalRefund, requestedAt } }) as const;

export const getRefundsUserErrorAction = () => ({ type: GET_REFUNDS_USER_ERROR }) as const;
