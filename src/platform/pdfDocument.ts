/*
 * Fetches the bytes while pdf.js loads, then parses them in a worker started for this call alone.
 * One signal aborts the fetch and later terminates the worker.
 */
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
  // The import does not heed the signal. An abort after the bytes arrived must stop here, before a
  // worker starts.
  signal.throwIfAborted();

  const port = new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.mjs', window.location.href));
  signal.addEventListener('abort', () => port.terminate());

  // Lets the race below reject on the worker's error even if the reading never settles.
  const broken = new Promise<never>((_, reject) => port.addEventListener('error', reject));

  const worker = PDFWorker.create({ port });
  const reading = getDocument({ data: bytes, worker, verbosity: VerbosityLevel.ERRORS });
  return Promise.race([reading.promise, broken]);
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
