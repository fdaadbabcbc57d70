import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';

export interface PdfViewProps {
  /** A file of the phone. */
  uri: string;
  onLoad: () => void;
  onError: () => void;
}

/** Left to itself the view tells, in figures, how far it is. */
const renderNothing = () => <></>;

export const PdfView = ({ uri, onLoad, onError }: PdfViewProps) => (
  <Pdf
    onError={onError}
    onLoadComplete={onLoad}
    renderActivityIndicator={renderNothing}
    source={{ uri }}
    style={styles.document}
    trustAllCerts={false}
  />
);

const styles = StyleSheet.create({ document: { flex: 1, backgroundColor: 'transparent' } });
