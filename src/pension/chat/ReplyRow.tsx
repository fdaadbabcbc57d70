import { useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { useUnsavedForm } from '@/core/navigation/unsavedForms';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { hasFailed } from '@/requests/uploads/files';
import { useUploadSession } from '@/requests/uploads/useUploadSession';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { MediaPickers } from '@/ui/media/MediaPickers';
import { UploadError } from '@/ui/media/UploadError';
import { maxFontScale, maxTitleFontScale } from '@/ui/text/maxFontScale';
import { TextInput } from '@/ui/text/TextInput';
import { colors, fonts, getView } from '@/ui/theme';
import { startIORPUpdateRequestLoadingAction } from '../actions';
import { DEFAULT_DESCRIPTION } from '../models/ticketDetail';
import { ReplyButton, ReplyIcon } from './ReplyButton';
import { ReplyFiles } from './ReplyFiles';

/** Unmounted once the fund has the reply, which clears its text and files. */
export const ReplyRow = ({ onBegin }: { onBegin: () => void }) => {
  const { t } = useLocalization();
  const { isFontScaling, isTabletView } = useFluidLayout();
  const dispatch = useAppDispatch();
  const upload = useUploadSession();
  const [text, setText] = useState('');
  const [isListOpen, setIsListOpen] = useState(false);

  const { files } = upload;
  const hasFiles = files.length > 0;
  const hasError = files.some(hasFailed);
  if (isListOpen && !hasFiles) setIsListOpen(false);

  const note = text.trim();
  // A reply without text needs at least one uploaded file.
  const isReady = note ? upload.areReady() : upload.areReady('files');
  useUnsavedForm(note !== '' || hasFiles);

  const send = () => {
    onBegin();
    dispatch(startIORPUpdateRequestLoadingAction(note || DEFAULT_DESCRIPTION));
  };

  const field = (
    <TextInput
      accessibilityLabel={t('iorp.open_request_edit_documents_request_description_input_placeholder')}
      maxFontSizeMultiplier={text === '' ? maxTitleFontScale : maxFontScale}
      multiline
      onChangeText={setText}
      onFocus={onBegin}
      placeholder={hasFiles ? t('iorp.iorp_ticket_detail_input_placeholder') : undefined}
      placeholderTextColor={colors.bk6}
      style={[styles.field, isFontScaling ? styles.high : styles.room]}
      value={text}
    />
  );

  // With large fonts, the text field gets its own line.
  return (
    <View style={[styles.foot, { paddingHorizontal: getView(isTabletView).paddingCorner }]}>
      {hasError && <UploadError maxFontSizeMultiplier={maxTitleFontScale} />}
      {isFontScaling && field}
      <View style={styles.row}>
        <MediaPickers
          customButton={<ReplyIcon icon={Images.ic_attachment} />}
          onReceiveDocument={(document) => upload.addFile(document, 'files')}
          title={t('requests.addAttached')}
        />
        <ReplyButton
          accessibilityLabel={t('iorp.iorp_ticket_detail_attachments_modal_title')}
          disabled={!hasFiles}
          hasFailed={hasError}
          icon={Images.ic_anagrafica}
          isBusy={files.some(({ loaded }) => loaded)}
          onPress={() => setIsListOpen(true)}
        />
        {isFontScaling ? <View style={styles.room} /> : field}
        <ReplyButton
          accessibilityLabel={t('common.buttons.btn_send')}
          disabled={!isReady}
          icon={Images.ic_next}
          onPress={send}
        />
      </View>
      <ReplyFiles isVisible={isListOpen} onClose={() => setIsListOpen(false)} upload={upload} />
    </View>
  );
};

const styles = StyleSheet.create({
  foot: {
    rowGap: 8,
    paddingTop: 8,
    paddingBottom: getView().paddingBottom,
    borderTopWidth: 1,
    borderTopColor: colors.bk2,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  room: { flex: 1 },
  field: {
    minHeight: 40,
    maxHeight: 80,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: colors.bk1,
    borderRadius: 8,
    color: colors.ultraDarkGray,
    fontFamily: fonts.regular,
    fontSize: fonts.h6Size,
    textAlignVertical: 'center',
    fieldSizing: 'content',
  } as TextStyle,
  high: { maxHeight: 120 },
});
