import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradients } from './Gradients';
import { RadiusButton } from './RadiusButton';

/** Stays at the foot of a page. What scrolls above it fades away there. */
export const FootButton = (props: Omit<ComponentProps<typeof RadiusButton>, 'style'>) => (
  <>
    <View>
      <Gradients bottom />
    </View>
    <RadiusButton {...props} style={styles.button} />
  </>
);

const styles = StyleSheet.create({ button: { paddingTop: 8, paddingBottom: 16 } });
