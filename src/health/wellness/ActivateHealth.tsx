import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { partnerSites } from '@/core/configuration/partnerSites';
import { openUrl } from '@/core/links/openUrl';
import { isOpen, navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { device } from '@/platform/device';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CheckRow } from '@/ui/blocks/CheckRow';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { InfoPage } from '@/ui/layout/InfoPage';
import { LeaveModal } from '@/ui/modals/LeaveModal';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { greyText, linkText } from '@/ui/theme';
import { activateWellnessAction } from './actions';
import { HealthFacade } from './healthFacade';
import { getProgramme } from './programme';

const points = [
  'common.wellness.pointPrivacyHealthOne',
  'common.wellness.pointPrivacyHealthTwo',
  'common.wellness.pointPrivacyHealthThree',
  'common.wellness.pointPrivacyHealthFour',
] as const;

const noop = () => {};

/** Explains the programme that rewards walking. Accepting its rules joins it with this phone. */
export const ActivateHealth = ({ route }: RouteProps<'ActivateHealth'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const closeOnce = useCloseOnce(route.key);
  const [hasAgreed, setHasAgreed] = useState(false);
  const [isAppMissing, setIsAppMissing] = useState(false);
  const { name, rules } = getProgramme();

  const openRules = () => navigateTo(Screens.webPage, { uri: rules });
  const rulesName = t('common.wellness.healthRule').trim();

  const join = async () => {
    Analytics.wellness.onActivePress();
    // The health app is part of iOS; on Android it may be missing.
    const isAvailable = device.os === 'ios' || (await HealthFacade.build().isAvailable());
    if (!isOpen(Screens.activateHealth)) return;
    if (isAvailable)
      closeOnce(() => dispatch(activateWellnessAction(route.params.onWellnessActivationFailed)));
    else setIsAppMissing(true);
  };

  const download = () => {
    setIsAppMissing(false);
    void openUrl(partnerSites.healthStore);
  };

  return (
    <>
      <InfoPage
        footer={
          <CustomButton
            accessibilityHint={joinHint(t('accessibility.activate_velmora_wellness'))}
            disabled={!hasAgreed}
            onPress={join}
            title="Attiva"
          />
        }
        icon={Images.shoe}
        iconStyle={styles.shoe}
        onUnderstood={() => closeOnce()}
        steps={points.map((point) => t(point))}
        text="Per iniziare, attiva il servizio."
        title={`Come funziona ${t(name)}`}
      >
        <CheckRow
          accessibilityActions={[{ name: 'openRules', label: rulesName }]}
          description={
            <Text maxFontSizeMultiplier={maxTitleFontScale} style={greyText}>
              {`${t('common.wellness.acceptPrivacyHealthFirstPiece')} `}
              <Text onPress={openRules} style={linkText}>
                {rulesName}
              </Text>
            </Text>
          }
          id="rules"
          isChecked={hasAgreed}
          onAccessibilityAction={openRules}
          onPress={() => setHasAgreed(!hasAgreed)}
        />
      </InfoPage>
      <LeaveModal
        isVisible={isAppMissing}
        leave={t('common.wellness.downloadFit')}
        onClose={noop}
        onLeave={download}
        onStay={() => setIsAppMissing(false)}
        question={t('common.wellness.seamsFitNotInstalled')}
        stay={t('common.buttons.cancel')}
        title={`${t('loyalties.warning')}!`}
      />
    </>
  );
};

const styles = StyleSheet.create({
  shoe: { width: 64, height: 64 },
});
