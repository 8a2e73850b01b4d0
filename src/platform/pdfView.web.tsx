import type { PDFDocumentProxy, RenderTask } from 'pdfjs-dist';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { EnlargingView } from './enlargingView.web';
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
  const [enlargement, setEnlargement] = useState(1);
  /** Points of the screen to each of the page's own: any other number would blur small letters. */
  const { scale } = useWindowDimensions();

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
        <EnlargingView onEnlarged={setEnlargement}>
          <View style={styles.pages}>
            {Array.from({ length: document.numPages }, (_, index) => index + 1).map((number) => (
              <Page
                key={number}
                document={document}
                number={number}
                width={width - 2 * MARGIN}
                sharpness={Math.min(SHARPEST, scale * enlargement)}
              />
            ))}
          </View>
        </EnlargingView>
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
  /** By how much the drawing is finer than the page on the screen. */
  sharpness: number;
}

/** Draws itself when it comes near the screen, and gives its memory back when it leaves. */
function Page({ document, number, width, sharpness }: PageProps) {
  const sheet = useRef<HTMLDivElement>(null);
  const [isNear, setIsNear] = useState(false);
  const [height, setHeight] = useState(width * A4);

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
    if (!isNear) {
      sheet.current?.replaceChildren();
      return;
    }
    let isWanted = true;
    let drawing: RenderTask | undefined;
    const draw = async () => {
      const page = await document.getPage(number);
      const { width: ownWidth } = page.getViewport({ scale: 1 });
      const scale = width / ownWidth;
      if (!isWanted) return;
      setHeight(page.getViewport({ scale }).height);

      const viewport = page.getViewport({ scale: scale * sharpness });
      const canvas = window.document.createElement('canvas');
      Object.assign(canvas, { width: viewport.width, height: viewport.height });
      Object.assign(canvas.style, { display: 'block', width: '100%', height: '100%' });
      drawing = page.render({ canvas, viewport });
      const [{ items }] = await Promise.all([page.getTextContent(), drawing.promise]);
      canvas.textContent = items.map((item) => ('str' in item ? item.str : '')).join(' ');
      // What was drawn before stays in sight until then.
      if (isWanted) sheet.current?.replaceChildren(canvas);
    };
    // A page that cannot be drawn stays white; the others are still there.
    draw().catch(() => {});
    return () => {
      isWanted = false;
      drawing?.cancel();
    };
  }, [document, number, width, sharpness, isNear]);

  return <div ref={sheet} style={{ width, height, background: '#fff', boxShadow: SHADOW }} />;
}

const TEXTS = {
  notShown: 'Belge burada gösterilemiyor.',
  openElsewhere: 'Yeni sekmede aç',
};

/** A server may let its documents be opened, but not be read by other pages. */
const OpenElsewhere = ({ uri }: { uri: string }) => (
  <p
    style={{
      margin: 24,
      textAlign: 'center',
      font: '16px/2 NunitoSans-Regular, sans-serif',
      color: '#2e3a59',
    }}
  >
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
/** Browsers draw nothing on sheets that are much larger. */
const SHARPEST = 8;
const SHADOW = '0 1px 4px rgba(0, 18, 72, 0.2)';

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: '#eef1f6' },
  pages: { alignItems: 'center', gap: MARGIN, padding: MARGIN },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
