import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';

export interface PdfViewProps {
  /** Path of a file on the phone. */
  uri: string;
  onLoad: () => void;
  onError: () => void;
}

/** By default the view shows the progress as a number. */
const renderNothing = () => <></>;

export const PdfView = ({ uri, onLoad, onError }: PdfViewProps) => (
  <Pdf
    // Off by default on iPhones.
    enableDoubleTapZoom
    onError={onError}
    onLoadComplete={onLoad}
    renderActivityIndicator={renderNothing}
    source={{ uri }}
    style={styles.document}
    trustAllCerts={false}
  />
);

const styles = StyleSheet.create({ document: { flex: 1, backgroundColor: 'transparent' } });
