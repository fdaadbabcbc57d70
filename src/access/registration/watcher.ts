import { onLeading } from '@/core/workers/takeActions';
import { postResetUsername } from '../recovery/postResetUsername';
import {
  CHECK_REGISTRATION_STATUS_BY_INSURANCE_LOADING,
  GET_CLIENT_BY_EMAIL_LOADING,
  GET_MOCK_CLIENT_BY_EMAIL_LOADING,
  POST_REGISTRATION_LOADING,
  POST_RESET_USERNAME_LOADING,
  SET_MOCK_REGISTRY_FLOW_LOADING,
} from './actionTypes';
import { checkRegistrationStatusByInsurance } from './workers/checkRegistrationStatusByInsurance';
import { getClientByEmail } from './workers/getClientByEmail';
import { getMockClientByEmail } from './workers/getMockClientByEmail';
import { postRegistration } from './workers/postRegistration';
import { setMockRegistryFlow } from './workers/setMockRegistryFlow';

/** Leading: a second tap is ignored while the first request is pending. */
export function* actionWatcher() {
  yield onLeading(GET_CLIENT_BY_EMAIL_LOADING, getClientByEmail);
  yield onLeading(GET_MOCK_CLIENT_BY_EMAIL_LOADING, getMockClientByEmail);
  yield onLeading(CHECK_REGISTRATION_STATUS_BY_INSURANCE_LOADING, checkRegistrationStatusByInsurance);
  yield onLeading(SET_MOCK_REGISTRY_FLOW_LOADING, setMockRegistryFlow);
  yield onLeading(POST_REGISTRATION_LOADING, postRegistration);
  yield onLeading(POST_RESET_USERNAME_LOADING, postResetUsername);
}
