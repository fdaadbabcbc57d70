import type { ImageSourcePropType } from 'react-native';
import { ActivityIndicator, View } from 'react-native';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { CustomModal } from '@/ui/pickers/CustomModal';
import { colors } from '@/ui/theme';
import { styles } from './MediaPickers.styles';
import type { MediaSource } from './files';

const choices: { source: MediaSource; title: TextKey; icon: ImageSourcePropType }[] = [
  { source: 'camera', title: 'common.buttons.take_picture', icon: Images.ic_camera },
  { source: 'library', title: 'common.buttons.photo_library', icon: Images.ic_gallery },
  { source: 'browser', title: 'common.buttons.browse', icon: Images.ic_other },
];

interface Props {
  isVisible: boolean;
  onClose: () => void;
  onPick: (source: MediaSource) => void;
  /** Shows a spinner in place of its icon. */
  pending?: MediaSource;
}

export const MediaSheet = ({ isVisible, onClose, onPick, pending }: Props) => {
  const { t } = useLocalization();

  return (
    <CustomModal containerStyle={styles.sheet} isVisible={isVisible} onClose={onClose}>
      <View style={styles.choices}>
        {choices.map(({ source, title, icon }, index) => (
          <CustomButton
            key={source}
            buttonStyle={[styles.choice, index < choices.length - 1 && styles.underlined]}
            onPress={() => onPick(source)}
            rightIcon={source === pending ? <ActivityIndicator color={colors.blue_web} /> : icon}
            rightIconStyle={styles.choiceIcon}
            textStyle={styles.choiceTitle}
            touchAreaStyle={styles.ring}
            title={t(title)}
          />
        ))}
      </View>
      <CustomButton
        buttonStyle={styles.cancel}
        onPress={onClose}
        textStyle={styles.cancelTitle}
        touchAreaStyle={styles.ring}
        title={t('common.buttons.cancel')}
      />
    </CustomModal>
  );
};
