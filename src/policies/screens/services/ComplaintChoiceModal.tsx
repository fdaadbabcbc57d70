/*
 * Offers two ways on from a pension complaint: an information request, or the complaint itself.
 * Both buttons look up their service in the given list by type and hand it to the parent. The
 * modal neither opens a service nor hides itself, so the parent has to do both.
 */
import { StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceManagerButton } from '@/policies/model/detailButtons/managerButton';
import type { DetailManagerEntry } from '@/policies/model/selectors/detailManager';
import { CardType } from '@/policies/model/vocabulary/cardType';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { SheetText } from '@/ui/modals/ModalText';
import { CustomModal } from '@/ui/pickers/CustomModal';
import { colors } from '@/ui/theme';

interface Props {
  isVisible: boolean;
  /** All services of the section. The modal picks its two options from them. */
  services: DetailManagerEntry[];
  onChoose: (service: InsuranceManagerButton) => void;
  onClose: () => void;
}

/** Asks customers who open a complaint about a pension whether they only need information. */
export const ComplaintChoiceModal = ({ isVisible, services, onChoose, onClose }: Props) => {
  const { t } = useLocalization();
  // Returns a press handler. It is called while rendering, and the search runs when the button is
  // pressed, with the services of the latest render.
  const choose = (type: CardType) => () => {
    // An entry may have no data, hence the optional access.
    const service = services.find(({ data }) => data?.type === type)?.data;
    // If the list has no service of this type, the button does nothing and the modal stays open.
    if (service) onChoose(service);
  };

  return (
    <CustomModal
      description={t('iorp.manage_insurance_complaint_modal_description_information')}
      descriptionStyle={styles.left}
      isVisible={isVisible}
      onClose={onClose}
      title={t('iorp.manage_insurance_complaint_modal_title')}
      titleStyle={styles.left}
    >
      <CustomButton
        onPress={choose(CardType.infoRequest)}
        title={t('iorp.manage_insurance_complaint_modal_open_information_request')}
      />
      <SheetText style={styles.left}>
        {t('iorp.manage_insurance_complaint_modal_description_complaint')}
      </SheetText>
      <CustomButton
        buttonStyle={styles.complaint}
        onPress={choose(CardType.complaint)}
        title={t('iorp.manage_insurance_complaint_modal_keep_going')}
      />
    </CustomModal>
  );
};

const styles = StyleSheet.create({
  left: { textAlign: 'left' },
  complaint: { backgroundColor: colors.blue_web },
});
