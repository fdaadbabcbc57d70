import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getSupportPhoneNumber } from '@/core/links/contacts';
import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import type { AdditionalInfoModel } from '@/policies/model/additionalInfo/additionalInfo';
import { sendMngQuotationLoading } from '@/policies/model/renewal/actions';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { FormPage } from '@/ui/layout/FormPage';
import { CustomModal } from '@/ui/pickers/CustomModal';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { Text } from '@/ui/text/Text';
import { colors, fonts, greyText } from '@/ui/theme';
import { AdditionalInfoFallback } from '../additionalInfo/AdditionalInfoFallback';
import { useAdditionalInfo } from '../additionalInfo/useAdditionalInfo';

const nameOf = ({ productName, insuranceNumber }: NonNullable<AdditionalInfoModel['ask']>) =>
  [productName, insuranceNumber && `n° ${insuranceNumber}`].filter(Boolean).join(' ');

/** Requests the price of a renewal from the agency, or explains that it is too early. */
export const AskRenewRequest = ({ route: { key, params } }: RouteProps<'AskRenewRequest'>) => {
  const { disabled } = params;
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { record, isCurrent, isNothingDue, isLoading, load } = useAdditionalInfo(params, 'ask');
  const [isConfirming, setIsConfirming] = useState(false);

  const information = t(
    disabled ? 'requests.policy_renewal_denied_description' : 'requests.renewalRequestInformation',
  );

  const confirm = () => {
    setIsConfirming(false);
    dispatch(sendMngQuotationLoading({ quotation: true }));
  };

  const phoneNumber = getSupportPhoneNumber().trim().replaceAll(' ', '\u00A0');

  const button = disabled ? (
    <CustomButton onPress={() => closeRoute(key)} title={t('common.buttons.close')} />
  ) : (
    isCurrent && <CustomButton onPress={() => setIsConfirming(true)} title={t('common.buttons.askRenewal')} />
  );

  return (
    <>
      <FormPage footer={record && button} title={t('requests.renewalRequest')}>
        {record?.ask ? (
          <>
            <Text style={styles.subject}>
              {disabled
                ? t('requests.policy_renewal_denied_title')
                : `${t('requests.askPolicyRenewal')} ${nameOf(record.ask)}`}
            </Text>
            <Text style={greyText}>{information.replace('{supportPhoneNumber}', () => phoneNumber)}</Text>
          </>
        ) : (
          <AdditionalInfoFallback
            isLoading={isLoading}
            isNothingDue={isNothingDue}
            load={load}
            nothingDue="requests.policy_renewal_denied_title"
          />
        )}
      </FormPage>
      <CustomModal
        buttons={<CustomButton onPress={confirm} title={t('common.buttons.confirm')} />}
        isVisible={isConfirming && isCurrent}
        onClose={() => setIsConfirming(false)}
        scrollable
        title={t('common.modals.attention')}
      >
        <HighlightedText style={greyText} text={t('common.modals.modal_request')} />
      </CustomModal>
    </>
  );
};

const styles = StyleSheet.create({
  subject: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h4Size },
});
