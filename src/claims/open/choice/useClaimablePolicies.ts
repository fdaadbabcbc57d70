import { ConfType } from '@/core/configuration/remoteGroups';
import { RemoteConfValues } from '@/core/configuration/remoteKeys';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { useAppSelector } from '@/core/state';
import type { TextKey } from '@/core/texts/textKey';
import { getInsurancesCardOpenAccident } from '@/policies/model/selectors/eligible';

interface Switch {
  key: string;
  /** Name of the claims that this switch disables. */
  label: TextKey;
}

const family: Switch = {
  key: RemoteConfValues.btn_apertura_sinistro_famiglia,
  label: 'openAccident.open_accident_family',
};

/** Claims of all other families are always on. */
const switches: Record<string, Switch> = {
  auto: { key: RemoteConfValues.btn_apertura_sinistro_auto, label: 'openAccident.open_accident_car' },
  home: { key: RemoteConfValues.btn_apertura_sinistro_casa, label: 'openAccident.open_accident_home' },
  family,
  business: family,
};

/**
 * Policies that allow claims, grouped by type, and the labels of the types that are switched off by remote
 * configuration.
 */
export const useClaimablePolicies = () => {
  const { checkConfigurationStatus } = useRemoteConfig([ConfType.services]);
  const kinds = useAppSelector(getInsurancesCardOpenAccident).filter(({ data }) => data.length > 0);
  const isOn = ({ key }: { key: string }) => checkConfigurationStatus(switches[key]?.key);

  return {
    sections: kinds.filter(isOn),
    unavailable: [...new Set(kinds.filter((kind) => !isOn(kind)).map(({ key }) => switches[key].label))],
  };
};
