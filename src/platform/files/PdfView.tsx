import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import { device } from '../device';

export interface PdfViewProps {
  /** Path of a file on the phone. */
  uri: string;
  /** The screen has been removed, and only animates out. */
  isClosing: boolean;
  onPressLink: (url: string) => void;
  onLoad: () => void;
  onError: () => void;
}

/** By default the view shows the progress as a number. */
const renderNothing = () => <></>;

export const PdfView = ({ uri, isClosing, onPressLink, onLoad, onError }: PdfViewProps) => {
  // Android attaches a closing screen again. The view would load its document once more, and crash if it is
  // removed before the end.
  if (isClosing && device.os === 'android') return null;

  return (
    <Pdf
      // Off by default on iPhones.
      enableDoubleTapZoom
      onError={onError}
      onLoadComplete={onLoad}
      onPressLink={onPressLink}
      renderActivityIndicator={renderNothing}
      source={{ uri }}
      style={styles.document}
      trustAllCerts={false}
    />
  );
};

const styles = StyleSheet.create({ document: { flex: 1, backgroundColor: 'transparent' } });
