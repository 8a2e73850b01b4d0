import { type PropsWithChildren, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { onScreenTurned } from '../platform/orientation';
import { FormScrollView } from './FormScrollView';
import { GuidedForm } from './GuidedForm';
import { type Identifier, region } from './useIdentifier';

interface PageContainerProps extends PropsWithChildren {
  noHorizontalPadding?: boolean;
  /** The sides on which the page keeps clear of notches and system bars. */
  edges?: Edge[];
}

/** The white frame of most screens. On its side, a phone shows them from edge to edge. */
export function PageContainer({
  children,
  noHorizontalPadding = false,
  edges,
}: PageContainerProps) {
  const [isUpright, setIsUpright] = useState(true);
  useEffect(() => onScreenTurned((orientation) => setIsUpright(orientation === 'PORTRAIT')), []);
  return (
    <SafeAreaView edges={edges} style={styles.page}>
      <View
        style={[styles.content, { paddingHorizontal: isUpright && !noHorizontalPadding ? 24 : 0 }]}
      >
        <GuidedForm>{children}</GuidedForm>
      </View>
    </SafeAreaView>
  );
}

interface ScrollPageContainerProps extends PropsWithChildren, Partial<Identifier> {
  style?: StyleProp<ViewStyle>;
}

/** A scrolling page. What has an automatic top margin stands at its foot. */
export function ScrollPageContainer({ children, style, ...identifier }: ScrollPageContainerProps) {
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <GuidedForm>
        <FormScrollView
          {...region(identifier)}
          contentContainerStyle={[styles.scrollContent, style]}
        >
          {children}
        </FormScrollView>
      </GuidedForm>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'rgb(255,255,255)' },
  content: { flex: 1 },
  scrollContent: { padding: 24, paddingBottom: 100 },
});
