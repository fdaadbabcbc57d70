import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';

export interface PdfViewProps {
  /** A file of the phone. */
  uri: string;
  onError: () => void;
}

export const PdfView = ({ uri, onError }: PdfViewProps) => (
  <Pdf onError={onError} source={{ uri }} style={styles.document} trustAllCerts={false} />
);

const styles = StyleSheet.create({ document: { flex: 1, backgroundColor: 'transparent' } });
