import { CameraView } from 'expo-camera';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { deleteFile } from './files';
import { withoutFailing } from './withoutFailing';

const WIDTH = 1280;

export interface Shutter {
  /** The content of the file, in Base64. Nothing of it stays on the phone. */
  takePhoto: () => Promise<string>;
}

interface CameraProps {
  ref: Ref<Shutter>;
  format: 'png' | 'jpeg';
  flash?: 'on' | 'off';
  /** The camera beside the screen, or the one at the phone's back. */
  facing?: 'front' | 'back';
  onReady?: () => void;
}

/** What the phone's camera sees. Fills its parent, which needs a height of its own. */
export function Camera({ ref, format, flash = 'off', facing = 'back', onReady }: CameraProps) {
  const view = useRef<CameraView>(null);

  useImperativeHandle(
    ref,
    () => ({
      takePhoto: async () => {
        const taken = await view.current?.takePictureAsync();
        if (!taken) throw new Error('The camera is not ready');
        const photo = await scaledDown(taken.uri, SaveFormat[format === 'png' ? 'PNG' : 'JPEG']);
        withoutFailing(() => deleteFile(taken.uri));
        return photo;
      },
    }),
    [format],
  );

  return (
    <CameraView
      ref={view}
      facing={facing}
      flash={flash}
      onCameraReady={onReady}
      style={StyleSheet.absoluteFill}
    />
  );
}

async function scaledDown(uri: string, format: SaveFormat): Promise<string> {
  const image = await ImageManipulator.manipulate(uri).resize({ width: WIDTH }).renderAsync();
  const saved = await image.saveAsync({ format, compress: 0.5, base64: true });
  withoutFailing(() => deleteFile(saved.uri));
  if (!saved.base64) throw new Error('The photo has no content');
  return saved.base64;
}
