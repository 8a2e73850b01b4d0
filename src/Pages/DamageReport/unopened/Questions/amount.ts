/** An amount as it is typed in Turkish, "1.250,50" or "1250,50", or with a point for its decimals. */
export function readAmount(text: string): number | undefined {
  const [, whole, decimals = ''] =
    /^(\d+|\d{1,3}(?:\.\d{3})+)(?:,(\d+))?$/.exec(text.trim()) ??
    /^(\d+)\.(\d{1,2})$/.exec(text.trim()) ??
    [];
  return whole === undefined ? undefined : Number(`${whole.replaceAll('.', '')}.${decimals || 0}`);
}
