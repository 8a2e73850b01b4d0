import { Resvg } from '@resvg/resvg-js';

/** The text as a picture that cameras read. */
export async function qrCode(text: string) {
  const { default: encodeQR } = await import('qr');
  const svg = encodeQR(text, 'svg', { border: 4 });
  const white = { background: '#fff', fitTo: { mode: 'width', value: 400 } } as const;
  return new Uint8Array(new Resvg(svg, white).render().asPng());
}
