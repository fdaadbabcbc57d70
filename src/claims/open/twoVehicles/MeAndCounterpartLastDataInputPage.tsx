import { isCorvenaEmployee } from '@/access/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { isValidPhoneNumber } from '@/core/validators/contacts';
import { FlowForm } from '@/ui/flow/FlowForm';
import { setOpenAccidentSignatureAction } from '../actions';
import { ChoicePicker } from '../ChoicePicker';
import { AuthorityField } from '../accidentData/AuthorityField';
import { ClaimFiles } from '../accidentData/ClaimFiles';
import { DynamicsField } from '../accidentData/DynamicsField';
import { PhoneField } from '../accidentData/PhoneField';
import { useDefaultAuthority } from '../accidentData/useDefaultAuthority';
import type { ClaimPageProps } from '../host/claimPageProps';
import { signatureIndicator } from '../models/choices';
import { isReportRequired } from '../models/completeness';
import { OpenAccidentsPages } from '../models/pages';

export const MeAndCounterpartLastDataInputPage = ({
  openAccident,
  upload,
  goToNextPage,
  goToPrevPage,
}: ClaimPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const isReportNeeded = isReportRequired(useAppSelector(isCorvenaEmployee), openAccident);
  const setDefaultAuthority = useDefaultAuthority(openAccident);
  const signature = openAccident.agreementData?.signature;
  const isSet =
    signature !== undefined &&
    isValidPhoneNumber(openAccident.accidentData?.phoneNumber ?? '') &&
    (!isReportNeeded || upload.areReady('files'));

  const goOn = () => {
    setDefaultAuthority();
    goToNextPage(OpenAccidentsPages.involvedPeoplePresence);
  };

  return (
    <FlowForm
      footer={{ onBackPress: goToPrevPage, onNextPress: goOn, nextDisabled: !isSet }}
      title={t('openAccident.accident_dynamics_info')}
    >
      <AuthorityField openAccident={openAccident} />
      <ChoicePicker
        choices={signatureIndicator}
        onChange={(_, chosen) => dispatch(setOpenAccidentSignatureAction(chosen))}
        title={t('openAccident.signature_indicator')}
        value={signature}
      />
      <DynamicsField openAccident={openAccident} />
      <PhoneField openAccident={openAccident} />
      <ClaimFiles isOptional={!isReportNeeded} title="openAccident.upload_video_CAI" upload={upload} />
    </FlowForm>
  );
};
