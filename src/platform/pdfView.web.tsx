import type { PDFDocumentProxy, RenderTask } from 'pdfjs-dist';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { openPdf } from './pdfDocument';
import type * as phone from './pdfView';
import { Spinner } from './spinner';
import { isPdfAddress, isWebAddress } from './webAddress';

/**
 * Draws the pages itself: the browsers of phones have no viewer that works inside a page, and those
 * of other computers don't run where a foreign document is locked in.
 */
export const PdfView: typeof phone.PdfView = (props) =>
  isPdfAddress(props.uri) ? <Document key={props.uri} {...props} /> : null;

const Document: typeof phone.PdfView = ({ uri, cache = false, style }) => {
  const [document, setDocument] = useState<PDFDocumentProxy>();
  const [hasFailed, setHasFailed] = useState(false);
  const [width, setWidth] = useState(0);

  useEffect(() => {
    const closing = new AbortController();
    openPdf(uri, cache, closing.signal).then(setDocument, () => {
      if (!closing.signal.aborted) setHasFailed(true);
    });
    return () => closing.abort();
  }, [uri, cache]);

  return (
    <View
      style={[styles.frame, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {document && width > 0 ? (
        <ScrollView contentContainerStyle={styles.pages}>
          {Array.from({ length: document.numPages }, (_, index) => index + 1).map((number) => (
            <Page key={number} document={document} number={number} width={width - 2 * MARGIN} />
          ))}
        </ScrollView>
      ) : (
        <View style={styles.notice}>
          {hasFailed ? <OpenElsewhere uri={uri} /> : <Spinner size="large" />}
        </View>
      )}
    </View>
  );
};

interface PageProps {
  document: PDFDocumentProxy;
  number: number;
  width: number;
}

/** Draws itself when it comes near the screen, and gives its memory back when it leaves. */
function Page({ document, number, width }: PageProps) {
  const sheet = useRef<HTMLDivElement>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const [isNear, setIsNear] = useState(false);
  const [height, setHeight] = useState(width * A4);
  const [text, setText] = useState('');

  useEffect(() => {
    if (!sheet.current) return;
    const observer = new IntersectionObserver(
      ([entry]) => setIsNear(entry?.isIntersecting ?? false),
      { scrollMargin: '100%' },
    );
    observer.observe(sheet.current);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    if (!isNear) return;
    let isWanted = true;
    let drawing: RenderTask | undefined;
    const draw = async () => {
      const page = await document.getPage(number);
      const { width: ownWidth } = page.getViewport({ scale: 1 });
      const shown = page.getViewport({ scale: width / ownWidth });
      if (!isWanted || !canvas.current) return;
      setHeight(shown.height);
      const sharp = page.getViewport({ scale: (width / ownWidth) * SHARPNESS });
      canvas.current.width = sharp.width;
      canvas.current.height = sharp.height;
      drawing = page.render({ canvas: canvas.current, viewport: sharp });
      await drawing.promise;
      const { items } = await page.getTextContent();
      if (isWanted) setText(items.map((item) => ('str' in item ? item.str : '')).join(' '));
    };
    // A page that cannot be drawn stays white; the others are still there.
    draw().catch(() => {});
    return () => {
      isWanted = false;
      drawing?.cancel();
    };
  }, [document, number, width, isNear]);

  return (
    <div ref={sheet} style={{ width, height, background: '#fff', boxShadow: SHADOW }}>
      {isNear && (
        <canvas ref={canvas} style={{ display: 'block', width: '100%', height: '100%' }}>
          {text}
        </canvas>
      )}
    </div>
  );
}

const TEXTS = {
  notShown: 'Belge burada gösterilemiyor.',
  openElsewhere: 'Yeni sekmede aç',
};

/** A server may let its documents be opened, but not be read by other pages. */
const OpenElsewhere = ({ uri }: { uri: string }) => (
  <p style={{ margin: 24, textAlign: 'center', font: '16px/2 NunitoSans-Regular, sans-serif' }}>
    {TEXTS.notShown}
    <br />
    {isWebAddress(uri) && (
      <a href={uri} target="_blank" rel="noopener noreferrer" style={{ color: '#001248' }}>
        {TEXTS.openElsewhere}
      </a>
    )}
  </p>
);

/** Height by width of most documents, until a page tells its own. */
const A4 = Math.SQRT2;
const MARGIN = 8;
/** Drawn finer than the screen shows it, for those who enlarge the small print. */
const SHARPNESS = 3;
const SHADOW = '0 1px 4px rgba(0, 18, 72, 0.2)';

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: '#eef1f6' },
  pages: { alignItems: 'center', gap: MARGIN, padding: MARGIN },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
