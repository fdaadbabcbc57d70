import { type ReactElement, useEffect, useRef, useState } from 'react';
import type { ImageSourcePropType, StyleProp, TextStyle } from 'react-native';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useLocalization } from '@/core/texts/useLocalization';
import { Portal } from '@/platform/window/portal';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { useTouchGuardAfterOverlay } from '@/ui/press/TouchGuard';
import type { MediaSource, PickedDocument } from './files';
import { styles } from './MediaPickers.styles';
import { MediaSheet } from './MediaSheet';
import { pickMedia } from './pickMedia';

interface Props {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  icon?: ImageSourcePropType;
  disabled?: boolean;
  /** Rendered instead of the standard button. */
  customButton?: ReactElement;
  onReceiveDocument: (document: PickedDocument) => void;
}

/** Attachment button of all forms: opens the camera, the photo library or the phone's files. */
export const MediaPickers = ({
  title,
  titleStyle,
  icon = Images.ic_attachment,
  disabled = false,
  customButton,
  onReceiveDocument,
}: Props) => {
  const { t } = useLocalization();
  const [isOpen, setIsOpen] = useState(false);

  // The sheet can't do this itself: on iPhones, it is rendered outside of this screen.
  const isShown = useIsOnTop() && isOpen;
  useTouchGuardAfterOverlay(isShown);

  /** Latest handler: the form may have re-rendered while the picker was open. */
  const receive = useRef(onReceiveDocument);
  useEffect(() => {
    receive.current = onReceiveDocument;
  });

  const isFormOpen = useRef(true);
  useOnScreenRemoved(() => {
    isFormOpen.current = false;
  });

  /** If iOS is asked for two pickers at once, it shows one that can't be closed. */
  const isPicking = useRef(false);
  /** The picker is open, or a cloud drive is still sending the file. */
  const [pending, setPending] = useState<MediaSource>();

  const markPending = (source?: MediaSource) => {
    isPicking.current = source !== undefined;
    setPending(source);
  };

  const button = {
    accessibilityLabel: title,
    accessibilityHint: joinHint(t('accessibility.upload_document')),
    disabled,
    onPress: () => {
      // An iPhone's picker may have closed without a result.
      markPending(undefined);
      setIsOpen(true);
    },
  };

  const pickFrom = async (source: MediaSource) => {
    if (isPicking.current) return;
    markPending(source);
    const document = await pickMedia(source, () => isFormOpen.current);
    markPending(undefined);
    if (!document) return;
    receive.current(document);
    setIsOpen(false);
  };

  return (
    <>
      {customButton ? (
        <Touchable {...button}>{customButton}</Touchable>
      ) : (
        <CustomButton
          {...button}
          buttonStyle={styles.button}
          rightIcon={icon}
          rightIconStyle={disabled && styles.disabledIcon}
          textStyle={[styles.title, titleStyle, disabled && styles.disabledTitle]}
          title={title}
        />
      )}
      <Portal>
        <MediaSheet
          isVisible={isShown}
          onClose={() => setIsOpen(false)}
          onPick={pickFrom}
          pending={pending}
        />
      </Portal>
    </>
  );
};
