import { type AccidentType, isCarAccident } from '@/core/kinds/accidentType';
import { useLocalization } from '@/core/texts/useLocalization';
import { FormattedText } from '@/ui/text/FormattedText';
import { ModalText, ModalThanks, modalText } from './ModalText';

interface Props {
  userName?: string;
  accidentType?: AccidentType;
}

/** Explains the next steps after a claim has been sent. */
export const ClaimSent = ({ userName, accidentType }: Props) => {
  const { t } = useLocalization();

  return (
    <>
      <ModalThanks userName={userName} />
      <FormattedText
        style={modalText}
        text={t('common.modals.modal_oa_success_first_paragraph')}
        values={accidentType ? [t(accidentType)] : []}
      />
      <ModalText>{t('common.modals.modal_oa_success_second_paragraph')}</ModalText>
      {isCarAccident(accidentType) && (
        <ModalText>{t('common.modals.modal_oa_success_last_paragraph')}</ModalText>
      )}
    </>
  );
};
