import { StyleSheet, View } from 'react-native';
import { getUseMockData } from '@/core/demo/selectors';
import { useAppSelector } from '@/core/state';
import { UploadedFileRow } from '@/ui/media/UploadedFileRow';
import { useTouchGuardOnChange } from '@/ui/press/TouchGuard';
import { hasFailed } from './files';
import type { UploadSession } from './useUploadSession';

interface Props<Field extends string> {
  upload: UploadSession<Field>;
  field: Field;
}

/** Files in one field of a form, each with a button that removes it. */
export const AttachedFiles = <Field extends string>({ upload, field }: Props<Field>) => {
  const isDemo = useAppSelector(getUseMockData);
  const files = upload.filesOf(field);
  /** The demo hides files that are still being uploaded or removed. */
  const shown = isDemo ? files.filter(({ loaded }) => !loaded) : files;
  useTouchGuardOnChange(shown.length);

  return shown.map((file) => (
    <View key={file.name} style={file.isRemoving && styles.leaving}>
      <UploadedFileRow
        close={!file.isRemoving}
        error={hasFailed(file)}
        fileName={file.name}
        load={file.loaded}
        onPressClose={upload.removeFile}
        size={file.size}
      />
    </View>
  ));
};

const styles = StyleSheet.create({ leaving: { opacity: 0.5 } });
