import { ScrollView, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { AttachedFiles } from '@/requests/uploads/AttachedFiles';
import type { UploadSession } from '@/requests/uploads/useUploadSession';
import { BottomSheet } from '@/ui/pickers/BottomSheet';
import { PickerHeader } from '@/ui/pickers/PickerHeader';
import { colors, getView } from '@/ui/theme';

interface Props {
  upload: UploadSession;
  isVisible: boolean;
  onClose: () => void;
}

export const ReplyFiles = ({ upload, isVisible, onClose }: Props) => {
  const { t } = useLocalization();

  return (
    <BottomSheet isVisible={isVisible} onClose={onClose}>
      <View style={styles.sheet}>
        <PickerHeader close={onClose} title={t('iorp.iorp_ticket_detail_attachments_modal_title')} />
        <ScrollView contentContainerStyle={styles.files}>
          <AttachedFiles field="files" upload={upload} />
        </ScrollView>
      </View>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  sheet: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 600,
    minHeight: 140,
    maxHeight: 300,
    overflow: 'hidden',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.white,
  },
  files: { rowGap: 8, padding: 16, paddingBottom: 16 + getView().paddingBottom },
});
