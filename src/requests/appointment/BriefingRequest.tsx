import { useState } from 'react';
import { useStore } from 'react-redux';
import { getAgency } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import { AppointmentType } from '@/core/analytics/profile';
import { navigateTo, returnToForm } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { SummaryBlock } from '@/ui/flow/SummaryBlock';
import { SummaryCardInfo } from '@/ui/flow/SummaryCardInfo';
import { Images } from '@/ui/images';
import { FormPage } from '@/ui/layout/FormPage';
import { DiscardChangesModal } from '@/ui/modals/DiscardChangesModal';
import { getConfirmation } from './getConfirmation';
import { getRecapRows } from './recapRows';
import { useBriefing } from './useBriefing';

export const BriefingRequest = ({ route: { params } }: RouteProps<'BriefingRequest'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const agency = useAppSelector(getAgency);
  const briefing = useBriefing();
  const [isAsking, setIsAsking] = useState(false);
  const closeQuestion = () => setIsAsking(false);

  const confirm = () => {
    const confirmation = getConfirmation(getState(), params);
    if (confirmation) dispatch(confirmation);
  };

  const discard = () => {
    closeQuestion();
    const { appointmentType = AppointmentType.agency } = params;
    Analytics.profile.onBriefingRequest(true, agency?.agencyCode ?? '', appointmentType);
    navigateTo(Screens.home);
  };

  const edit = {
    accessibilityHint: joinHint(t('accessibility.to_edit')),
    accessibilityLabel: t('accessibility.edit'),
    icon: Images.ic_modify,
    onIconPress: () => returnToForm(Screens.appointmentRequest),
  };

  return (
    <FormPage
      description={briefing ? undefined : t('agency.errorPleaseTryLater')}
      footer={
        <CustomButton disabled={!briefing?.time} onPress={confirm} title={t('common.buttons.confirm')} />
      }
      onClose={() => setIsAsking(true)}
      title={t('agency.yourRequest')}
    >
      {briefing && (
        <SummaryBlock
          title={t(
            params.appointmentType === AppointmentType.phone
              ? 'agency.phone_appointment'
              : 'agency.agency_appointment',
          )}
        >
          {getRecapRows(params, briefing, agency?.entityName).map((row, index) => (
            <SummaryCardInfo key={row.title} {...row} {...(index === 0 && edit)} />
          ))}
        </SummaryBlock>
      )}
      <DiscardChangesModal isVisible={isAsking} onDiscard={discard} onKeep={closeQuestion} />
    </FormPage>
  );
};
