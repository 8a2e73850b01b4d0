/*
 * Hands the options to the iPhone's own sheet, the last as cancel button: index 2 of three.
 */
import { ActionSheetIOS } from 'react-native';
import type { SystemActionSheet } from './actionSheet';

export const openActionSheet = ({ title, options, onChoose }: SystemActionSheet) =>
  ActionSheetIOS.showActionSheetWithOptions(
    { title, options, cancelButtonIndex: options.length - 1 },
    onChoose,
  );
