import { StyleSheet } from 'react-native';
import { getRefund, getRefunds, getSpecialRefund, getSpecialRefunds } from '@/access/selectors';
import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { FocusedHeading } from '@/ui/accessibility/FocusedHeading';
import { Accordion } from '@/ui/blocks/Accordion';
import { Images } from '@/ui/images';
import { FormPage } from '@/ui/layout/FormPage';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { Text } from '@/ui/text/Text';
import { colors, fonts, greyText } from '@/ui/theme';
import { Coupon } from './Coupon';
import { IconTextList } from './IconTextList';
import { RenewButton } from './RenewButton';
import { VoucherRow } from './VoucherRow';

/** Vouchers of the customer: their amounts, and how to get and use them. */
export const RefundsInfo = ({ route: { key, params } }: RouteProps<'RefundsInfo'>) => {
  const { special } = params;
  const { t } = useLocalization();
  const total = useAppSelector(special ? getSpecialRefund : getRefund);
  const vouchers = useAppSelector(special ? getSpecialRefunds : getRefunds) ?? [];

  const atAgency = { icon: Images.ic_agenzie, text: t('requests.refund.refund_go_agency') };
  const inApp = [
    { icon: Images.ic_smartphone, text: t('requests.refund.refund_via_app') },
    { icon: Images.ic_coupon, text: `${t('requests.refund.refund_max_value')}200 €` },
  ];

  return (
    <FormPage footer={!special && <RenewButton />} onClose={() => closeRoute(key)}>
      {total !== undefined && (
        <FocusedHeading>
          <Coupon total={total} />
        </FocusedHeading>
      )}
      <Accordion
        title={t(
          special ? 'requests.refund.view_refund_details_special' : 'requests.refund.view_refund_details',
        )}
      >
        {vouchers.map((voucher, index) => (
          <VoucherRow key={index} special={special} voucher={voucher} />
        ))}
      </Accordion>
      <Text accessibilityRole="header" style={styles.title}>
        {t(special ? 'requests.refund.special_refund' : 'requests.refund.how_is_the_refund_composed')}
      </Text>
      <HighlightedText
        style={greyText}
        text={t(special ? 'requests.refund.voucher_composed' : 'requests.refund.refund_composed')}
      />
      <Text accessibilityRole="header" style={styles.title}>
        {t('requests.refund.how_to_utilize')}
      </Text>
      <IconTextList values={special ? [atAgency] : [atAgency, ...inApp]} />
    </FormPage>
  );
};

const styles = StyleSheet.create({
  title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h4Size },
});
