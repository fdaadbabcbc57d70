import { StyleSheet } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { CopyEventActionSpecifierType } from '@/core/analytics/insurance';
import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { Card } from '@/ui/blocks/Card';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { CopyField } from '@/ui/blocks/CopyField';
import { NumberedList } from '@/ui/blocks/NumberedList';
import { FormPage } from '@/ui/layout/FormPage';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { fonts } from '@/ui/theme';

const { beneficiary, iban, causal } = CopyEventActionSpecifierType;

/** Explains how to make a bank transfer to a cash account. */
export const AdditionalPayment = ({ route }: RouteProps<'AdditionalPayment'>) => {
  const { key, annualPrize, number } = route.params.policy;
  const { t } = useLocalization();
  const dispatch = useAppDispatch();

  const steps = [
    `${t('insurances.contactYour')} **${t('insurances.insuranceConsultant')}**`,
    `${t('insurances.payAmountTo')}: **${t('common.buttons.beneficiary')}**`,
  ];
  const transfer = [
    ['insurances.payeeName', t('common.buttons.lsnBankAccount'), 'insurances.copyPayee', beneficiary],
    ['insurances.iban', t('common.buttons.lsnIban'), 'insurances.copyIban', iban],
    ['insurances.causal', number, 'insurances.copyCausal', causal],
  ] as const;

  return (
    <FormPage
      description={`${t('insurances.makePaymentChoosing')}:`}
      onClose={() => closeRoute(route.key)}
      title={t('insurances.additionalPayment')}
    >
      <NumberedList
        values={steps.map((text) => (
          <HighlightedText key={text} style={styles.way} text={text} />
        ))}
      />
      {transfer.map(([title, value, label, specifier]) => (
        <Card key={title}>
          <CardInfo description={value} title={`${t(title)}:`} />
          <CopyField
            field={value}
            label={t(label)}
            onPress={() =>
              Analytics.insurance.onAdditionalPaymentCopyEventPress(key, annualPrize, specifier, dispatch)
            }
          />
        </Card>
      ))}
    </FormPage>
  );
};

const styles = StyleSheet.create({ way: { fontSize: fonts.h5Size, lineHeight: 22 } });
