/** A document, shown by a page that several areas have. */
export interface PdfPageParams {
  /** A web address, or "data:application/pdf;base64," and the document. */
  uri: string;
  /** False for a document that comes with the address itself. */
  cache?: boolean;
  /** What the header shows: which of the two depends on the stack. */
  name?: string;
  title?: string;
}
