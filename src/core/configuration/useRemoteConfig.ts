import { useSyncExternalStore } from 'react';
import { parseInfoMessage } from './infoMessage';
import { ConfType, groupKeys } from './remoteGroups';
import { defaultValues, type RemoteKey } from './remoteKeys';
import type { RemoteValues } from './remoteValues';
import { fetchAndActivate, getActiveValues, subscribeToActiveValues } from './activeValues';

/** Remote values of these groups. Renders again when new values are activated. */
export const useRemoteConfig = (groups = [ConfType.general]) => {
  const values = useSyncExternalStore(subscribeToActiveValues, getActiveValues);

  const configValues: RemoteValues = Object.fromEntries(
    groups.flatMap((group) => groupKeys[group]).map((key) => [key, values[key]]),
  );

  /** Keys without a remote switch are on. */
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
