/** What no phone would do, and what the app and its back-end complain of. */
export const faults = new Set<string>();

export function report(...parts: unknown[]) {
  const texts = parts.map((part) => (part instanceof Error ? part.stack : String(part)));
  faults.add(texts.join(' ').slice(0, 2000));
}
