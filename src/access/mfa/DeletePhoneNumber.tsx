import { closeScreens, navigateBack, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { useBackHandlerWithHeader } from '@/ui/header/headerBack';
import { FormPage } from '@/ui/layout/FormPage';
import {
  getDeleteEnrollmentLoadingAction,
  getSmsEnrollmentLoadingAction,
  resetDeleteEnrollmentAction,
} from '../actions/secondFactor';
import { PageSpinner } from '../page/PageSpinner';
import { ErrorText } from '../page/PageText';
import { getDeleteEnrollmentState, getEnrollment, getMfaBaseUrl } from '../selectors';
import { PhoneFields } from './PhoneFields';
import { usePhoneForm } from './usePhoneForm';

/** Replaces a phone number that was never validated: deletes the old one, then enrolls the new one. */
export const DeletePhoneNumber = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const baseUrl = useAppSelector(getMfaBaseUrl);
  const enrollment = useAppSelector(getEnrollment);
  const { loading = false, error = false, success = false } = useAppSelector(getDeleteEnrollmentState) ?? {};
  const { fullNumber, isComplete, isWrong } = usePhoneForm();

  const oldNumber = enrollment?.attributes?.phoneNumber ?? '';
  const isSame = fullNumber === oldNumber;

  const remove = () =>
    dispatch(getDeleteEnrollmentLoadingAction({ baseUrl, enrollmentId: enrollment?.id ?? '' }));

  const goToNextScreen = () => {
    if (success) {
      dispatch(getSmsEnrollmentLoadingAction({ baseUrl, phoneNumber: fullNumber }));
      navigateTo(Screens.phoneNumber);
      // Going back from there must open the login, not the deleted number.
      closeScreens(Screens.deletePhoneNumber, Screens.smsCode);
    } else {
      navigateBack();
    }
    dispatch(resetDeleteEnrollmentAction());
  };
  useBackHandlerWithHeader(goToNextScreen, loading);

  if (loading) {
    return (
      <FormPage title={t('auth.mfa.modify_number_in_progress')}>
        <PageSpinner />
      </FormPage>
    );
  }

  if (success) {
    return (
      <FormPage
        description={`${t('auth.mfa.now_you_can_login_using_number')} ${fullNumber}`}
        title={t('auth.mfa.number_modified')}
      >
        <CustomButton onPress={goToNextScreen} title={t('common.buttons.ok')} />
      </FormPage>
    );
  }

  return (
    <FormPage
      description={`${t('auth.mfa.number_not_validated')} ${oldNumber}`}
      title={t('auth.mfa.modify_number')}
    >
      <PhoneFields />
      {isSame && <ErrorText>{t('auth.mfa.insert_different_number')}</ErrorText>}
      {!isSame && isWrong && <ErrorText>{t('auth.mfa.insert_valid_number')}</ErrorText>}
      {error && <ErrorText>{t('auth.mfa.error_retry_number')}</ErrorText>}
      <CustomButton disabled={!isComplete || isSame} onPress={remove} title={t('common.buttons.modify')} />
    </FormPage>
  );
};
