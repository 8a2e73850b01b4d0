import { Resvg } from '@resvg/resvg-js';

/** A profile photo: one of the drawn people before a soft background. */
export async function portrait(person: string) {
  const { icons } = await import('@iconify-json/fluent-emoji-flat');
  const drawing = icons.icons[`${person}-medium`]?.body ?? '';
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-5 -5 42 42">
    <rect x="-5" y="-5" width="42" height="42" fill="#cfe6fb"/>
    ${drawing}
  </svg>`;
  return new Uint8Array(new Resvg(svg, { fitTo: { mode: 'width', value: 400 } }).render().asPng());
}
