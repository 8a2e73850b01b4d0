/*
 * Lays out a centred, scrolling page: a picture, a fixed headline, the name of the product,
 * whatever the caller puts in as children, and below them the controls for buying and leaving. It
 * keeps no state and does not navigate; what happens next is up to the callbacks of the caller.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PageContainer } from './PageContainer';
import { PressableOpacity } from './PressableOpacity';
import { RadiusButton } from './RadiusButton';
import { ScreenTitle } from './ScreenTitle';
import { Text } from './Text';
import { useIdentifier } from './useIdentifier';

interface OfferPageProps extends PropsWithChildren {
  picture: ReactNode;
  product: string;
  /** The button does nothing without it. */
  onBuy?: () => void;
  /** For "Ana Sayfaya Dön". */
  onLeave: () => void;
}

/** Offers another product to a customer who has just bought one. */
export function OfferPage({ picture, product, onBuy, onLeave, children }: OfferPageProps) {
  // The names given to identify end up in test IDs, so renaming one breaks tests that look for it.
  const identify = useIdentifier();
  return (
    <PageContainer>
      <ScrollView contentContainerStyle={styles.offer} showsVerticalScrollIndicator={false}>
        {picture}
        <ScreenTitle typography="h1Small" color="darkGreyBlue" center style={styles.title}>
          Sizin için bir teklifimiz var!
        </ScreenTitle>
        <Text typography="h2" color="primary" center style={styles.product}>
          {product}
        </Text>
        {children}
        <RadiusButton
          {...identify('buy')}
          innerText="Satın Al"
          disabled={onBuy !== undefined}
          buttonActivity
          onPress={onBuy}
          style={styles.buy}
        />
        <PressableOpacity {...identify('backToHome')} onPress={onLeave} style={styles.back}>
          <Text typography="h3" color="primary">
            Ana Sayfaya Dön
          </Text>
        </PressableOpacity>
      </ScrollView>
    </PageContainer>
  );
}

/**
 * The padding belongs to the content and scrolls with it. Centring keeps children at their own
 * width, so one that should fill the page has to say so itself.
 */
const styles = StyleSheet.create({
  offer: { alignItems: 'center', paddingTop: 100, paddingBottom: 24 },
  title: { marginTop: 50 },
  product: { marginVertical: 20 },
  buy: { marginTop: 30 },
  back: { marginTop: 15, padding: 8 },
});
