import { StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { colors, fonts } from '@/ui/theme';
import { ClaimSent } from './ClaimSent';
import { ModalPicture } from './ModalPicture';
import { ModalText, ModalThanks } from './ModalText';
import { type SuccessModalParams, SuccessModalTypes } from './params';

/** Content between the title and the buttons, by `type`. */
export const SuccessBody = ({ description, modalProps = {} }: SuccessModalParams) => {
  const { type, userName, email, accidentType, biggerDescription } = modalProps;
  const { t } = useLocalization();

  const picture = <ModalPicture source={Images.ic_guarantees} tintColor={colors.blue_web} />;
  const explanation = description !== undefined && (
    <ModalText style={biggerDescription && styles.bigger}>{description}</ModalText>
  );

  switch (type) {
    case SuccessModalTypes.openAccident:
      return <ClaimSent accidentType={accidentType} userName={userName} />;
    case SuccessModalTypes.complaintInfo:
      return (
        <>
          <ModalThanks userName={userName} />
          {explanation}
        </>
      );
    case SuccessModalTypes.resetUsername:
      return email ? (
        <ModalText>
          {`${t('common.modals.modal_change_username')}${email}. ${t('common.modals.modal_change_username_2')}`}
        </ModalText>
      ) : (
        picture
      );
    default:
      return (
        <>
          {picture}
          {explanation}
        </>
      );
  }
};

const styles = StyleSheet.create({ bigger: { fontSize: fonts.h4Size } });
