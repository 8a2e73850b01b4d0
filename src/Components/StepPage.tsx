import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FootButton } from './FootButton';
import { ScrollPageContainer } from './PageContainer';
import { SpareRoom } from './SpareRoom';
import type { Identifier } from './useIdentifier';

interface StepPageProps extends PropsWithChildren, Partial<Identifier> {
  canContinue?: boolean;
  /** Said on a press while he cannot go on, and no field of the page is missing. */
  missing?: string;
  /** While a promise that it returned is under way, the button ignores further presses. */
  onContinue: () => unknown;
  /** What the button says in place of "Devam". */
  button?: string;
  /** Stands over the button where the page has room left. */
  picture?: ReactNode;
  /** Of the whole page, as it scrolls. */
  scroll?: Identifier;
}

/** A page on the way to something: what it asks, and at its foot the button that leads on. */
export const StepPage = ({
  canContinue = true,
  missing = 'Lütfen bir seçim yapınız.',
  onContinue,
  button = 'Devam',
  picture,
  scroll,
  children,
  ...identifier
}: StepPageProps) => (
  <ScrollPageContainer {...scroll} style={styles.page}>
    {children}
    {picture && <SpareRoom>{picture}</SpareRoom>}
    <FootButton
      {...identifier}
      innerText={button}
      disabled={canContinue}
      missing={missing}
      onPress={onContinue}
    />
  </ScrollPageContainer>
);

const styles = StyleSheet.create({ page: { paddingTop: 8, paddingBottom: 0 } });
