import { useEffect, useState } from 'react';
import { remoteConfiguration } from '@/platform/remoteConfiguration';
import { parseInfoMessage } from './infoMessage';
import { ConfType, groupKeys } from './remoteGroups';
import { defaultValues, type RemoteKey } from './remoteKeys';
import { readRemoteValues, valuesBeforeReading, type RemoteValues } from './remoteValues';

/** The remote values of these groups, as they were when the component came. */
export const useRemoteConfig = (groups = [ConfType.general]) => {
  const [values, setValues] = useState(valuesBeforeReading);

  useEffect(() => {
    readRemoteValues().then(setValues, () => {});
  }, []);

  /** A failed fetch leaves the values as they are. */
  const fetchAndActivate = async () => {
    try {
      if (await remoteConfiguration.fetchAndActivate(defaultValues)) setValues(await readRemoteValues());
    } catch {}
  };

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
