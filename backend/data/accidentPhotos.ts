/** From where to take photos of a damaged car: the cameras flash in turn. */
export async function accidentPhotos() {
  // Loads the icon set only when the drawing is asked for, not when the module is.
  const { icons } = await import('@iconify-json/fluent-emoji-flat');
  const drawing = (name: string, x: number, y: number, size: number) =>
    `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 32 32">${icons.icons[name]?.body}</svg>`;

  // Each camera starts a second after the one before in a cycle of four seconds. A flash peaks
  // after 0.2 seconds and is gone after one, just as the next camera begins.
  const cameras = [
    [20, 16],
    [252, 16],
    [252, 116],
    [20, 116],
  ].map(
    ([x = 0, y = 0], turn) => `
      <circle cx="${x + 24}" cy="${y + 26}" r="34" fill="#ffd35c" opacity="0">
        <animate attributeName="opacity" dur="4s" repeatCount="indefinite"
          values="0;1;0;0" keyTimes="0;0.05;0.25;1" begin="${turn}s"/>
      </circle>
      ${drawing('camera', x, y, 48)}`,
  );

  return `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="360" viewBox="0 0 320 180">
    <rect width="320" height="180" fill="#dff0ff"/>
    <path d="M0 132H320" stroke="#b9d5ec" stroke-width="3" stroke-dasharray="18 12"/>
    ${cameras.join('')}
    ${drawing('automobile', 94, 22, 132)}
    ${drawing('collision', 196, 78, 34)}
  </svg>`;
}
