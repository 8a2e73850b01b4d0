import type { StyleProp, ViewStyle } from 'react-native';
import Pdf from 'react-native-pdf';
import { Spinner } from './spinner';
import { isPdfAddress } from './webAddress';

interface PdfViewProps {
  /** A web address, or "data:application/pdf;base64," and the document. */
  uri: string;
  /** A copy may be kept for the next time. */
  cache?: boolean;
  style?: StyleProp<ViewStyle>;
}

const FIT_WIDTH = 0;

/** Shows all pages of a PDF document, one below the other. */
export function PdfView({ uri, cache = false, style }: PdfViewProps) {
  if (!isPdfAddress(uri)) return null;
  return (
    <Pdf
      source={{ uri, cache }}
      trustAllCerts={false}
      fitPolicy={FIT_WIDTH}
      maxScale={5}
      enableDoubleTapZoom
      renderActivityIndicator={() => <Spinner size="large" />}
      style={style}
    />
  );
}
