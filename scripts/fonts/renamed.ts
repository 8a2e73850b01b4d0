/** The names by which iOS finds a font: family, full name, PostScript name, family of many faces. */
const NAMES = [1, 4, 6, 16];

/** Gives a copy of a TrueType font a family of its own. */
export function renamed(original: Buffer, family: string): Buffer {
  // Directory entries take 16 bytes from offset 12: tag, then checksum at +4, offset at +8 and
  // length at +12.
  const directory = Array.from({ length: original.readUInt16BE(4) }, (_, index) => 12 + index * 16);
  const entryOf = (table: string) => {
    const entry = directory.find((at) => original.toString('latin1', at, at + 4) === table);
    if (entry === undefined) throw new Error(`The font has no table "${table}"`);
    return entry;
  };

  const entry = entryOf('name');
  const start = original.readUInt32BE(entry + 8);
  const names = original.subarray(start, start + original.readUInt32BE(entry + 12));
  const text = Buffer.from(family, 'utf16le').swap16();
  // The new text goes behind the old ones, so records that are not renamed keep valid offsets.
  const table = padded(Buffer.concat([names, text]));
  for (let record = 6; record < 6 + names.readUInt16BE(2) * 12; record += 12) {
    if (!NAMES.includes(names.readUInt16BE(record + 6))) continue;
    table.writeUInt16BE(text.length, record + 8);
    // Offsets count from where the texts begin: in a table of 500 bytes with texts from 78, the
    // new one is at 422.
    table.writeUInt16BE(names.length - names.readUInt16BE(4), record + 10);
  }

  const font = Buffer.concat([padded(original), table]);
  font.writeUInt32BE(checksum(table), entry + 4);
  font.writeUInt32BE(font.length - table.length, entry + 8);
  font.writeUInt32BE(names.length + text.length, entry + 12);

  const adjustment = original.readUInt32BE(entryOf('head') + 8) + 8;
  // The adjustment must be zero while the whole font is summed, as it is itself part of that sum.
  font.writeUInt32BE(0, adjustment);
  font.writeUInt32BE((0xb1b0afba - checksum(font)) >>> 0, adjustment);
  return font;
}

/**
 * Fills up to a multiple of four, which the checksum's reads need: 5 bytes gain 3, 8 gain none.
 */
const padded = (bytes: Buffer) => Buffer.concat([bytes, Buffer.alloc(-bytes.length & 3)]);

function checksum(bytes: Buffer): number {
  let sum = 0;
  for (let at = 0; at < bytes.length; at += 4) sum = (sum + bytes.readUInt32BE(at)) >>> 0;
  return sum;
}
