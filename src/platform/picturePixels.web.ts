import type * as phone from './picturePixels';

export const picturePixels: typeof phone.picturePixels = async (address, side) => {
  const picture = new Image();
  // The browser shows the pixels of another server's picture only if that server allows it.
  picture.crossOrigin = 'anonymous';
  picture.src = address;
  await picture.decode();

  const canvas = document.createElement('canvas');
  canvas.width = side;
  canvas.height = side;
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('This browser draws nothing.');
  pen.drawImage(picture, 0, 0, side, side);
  return pen.getImageData(0, 0, side, side).data;
};
