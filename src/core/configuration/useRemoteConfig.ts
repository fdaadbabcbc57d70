import { useSyncExternalStore } from 'react';
import { parseInfoMessage } from './infoMessage';
import { ConfType, groupKeys } from './remoteGroups';
import { defaultValues, type RemoteKey } from './remoteKeys';
import type { RemoteValues } from './remoteValues';
import { fetchAndActivate, getActiveValues, subscribeToActiveValues } from './activeValues';

/** The remote values of these groups; later ones as they come. */
export const useRemoteConfig = (groups = [ConfType.general]) => {
  const values = useSyncExternalStore(subscribeToActiveValues, getActiveValues);

  const configValues: RemoteValues = Object.fromEntries(
    groups.flatMap((group) => groupKeys[group]).map((key) => [key, values[key]]),
  );

  /** Whether a switch is on; what no switch governs is on. */
  const checkConfigurationStatus = (key?: string) => {
    if (!key || !(key in defaultValues)) return true;
    const value = configValues[key as RemoteKey];
    return value === true || value === 'enabled';
  };

  return {
    fetchAndActivate,
    configValues,
    checkConfigurationStatus,
    startupMessage: values.avvio_app_message,
    infoSavesMessage: parseInfoMessage(values.info_message_saves),
    infoOblioMessage: parseInfoMessage(values.info_message_oblio),
    mfaIsEnabled: values.autenticazione_due_fattori !== false,
  };
};
