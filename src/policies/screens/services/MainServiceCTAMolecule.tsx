/*
 * Shows the main service of the open policy as a bar with an icon and a title. The policy and the
 * service come from the store, and the remote configuration can switch the service off. A press is
 * logged and then handed to `useInsuranceService`, which also tells whether a request is pending.
 */
import { Analytics } from '@/core/analytics/analytics';
import { formattedString } from '@/core/analytics/interaction';
import { ConfType } from '@/core/configuration/remoteGroups';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getMainServiceCTA } from '@/policies/model/selectors/detailManager';
import { getInsuranceDetailData } from '@/policies/model/selectors/slice';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { colors } from '@/ui/theme';
import { ActionBar } from '../detail/ActionBar';
import { useInsuranceService } from './useInsuranceService';

/** Main service of the open policy. Hidden if the service is disabled or already requested. */
export const MainServiceCTAMolecule = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const insurance = useAppSelector(getInsuranceDetailData);
  const { data: service, loading } = useAppSelector(getMainServiceCTA);
  const { configValues } = useRemoteConfig([ConfType.insurance]);
  const { isPending, onServicePress } = useInsuranceService();
  // All hooks are called above this line, since React needs them in the same order on each render,
  // also when nothing is shown.
  if (!insurance || !service || isPending(service)) return null;

  const { type, label, icon: activeImage, remoteConfiguration } = service;
  // Only the value "disabled" hides the bar. A service without a configuration key, or whose key
  // has no value, stays visible.
  if (remoteConfiguration && configValues[remoteConfiguration] === 'disabled') return null;

  const title = t(label);
  const press = () => {
    // The event carries the formatted title, so a new text for the label changes the logged name
    // as well.
    Analytics.insurance.detailCTAEvent({
      insuranceKey: insurance.key,
      event: formattedString(title),
      price: insurance.annualPrize,
      dispatch,
    });
    onServicePress({ type, title, activeImage, remoteConfiguration });
  };

  return (
    <ActionBar
      accessibilityHint={joinHint(t('accessibility.navigate_to'), t('accessibility.service_page'), title)}
      backgroundColor={colors.blue_web}
      icon={Images[activeImage]}
      onLoad={loading}
      onPress={press}
      title={title}
    />
  );
};
