import type { PDFDocumentProxy } from 'pdfjs-dist';

/** Reads a PDF document for the browser. Its reader ends with the signal. */
export async function openPdf(
  uri: string,
  cache: boolean,
  signal: AbortSignal,
): Promise<PDFDocumentProxy> {
  const [{ getDocument, PDFWorker, VerbosityLevel }, bytes] = await Promise.all([
    import('pdfjs-dist/legacy/build/pdf.mjs'),
    fetchBytes(uri, cache, signal),
  ]);
  signal.throwIfAborted();

  const port = new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.mjs', window.location.href));
  signal.addEventListener('abort', () => port.terminate());

  return getDocument({
    data: bytes,
    worker: PDFWorker.create({ port }),
    verbosity: VerbosityLevel.ERRORS,
  }).promise;
}

async function fetchBytes(uri: string, cache: boolean, signal: AbortSignal) {
  const response = await fetch(uri, {
    signal,
    cache: cache ? 'default' : 'no-store',
    credentials: 'omit',
    referrerPolicy: 'no-referrer',
  });
  if (!response.ok) throw new Error(`${response.status} for ${uri}`);
  return response.arrayBuffer();
}
