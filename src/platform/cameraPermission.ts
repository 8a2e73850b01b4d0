import { Camera } from 'expo-camera';

export const mayUseCamera = async () => (await Camera.getCameraPermissionsAsync()).granted;

/** Shows the system's question, where it may still be asked. */
export const askForCamera = async () => (await Camera.requestCameraPermissionsAsync()).granted;
