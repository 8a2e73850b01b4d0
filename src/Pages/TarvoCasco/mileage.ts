const READING = /^\$?(\d+|[1-9]\d{0,2}(?:,\d{3})+)?(\.\d{1,2})?$/;

/** The number that a text such as "12,345.6" stands for. Points part thousands no more than blanks do. */
export function readMileage(text: string): number | undefined {
  const reading = text.replace(/[$,]/g, '');
  return READING.test(text) && reading ? Number(reading) : undefined;
}
