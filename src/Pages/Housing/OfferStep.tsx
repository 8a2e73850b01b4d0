/*
 * Lays out the page on which an offer is read, confirmed and bought. The caller supplies the card
 * once it has one; until then, and for a short moment after mounting, a placeholder holds its
 * place. Buying needs both a card and the ticked declaration. Children are drawn after the step
 * and outside it.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { Text } from '../../Components/Text';
import { useIdentifier, useProductIdentifier } from '../../Components/useIdentifier';
import { logInPurchase } from '../../controllers/purchaseLog';
import { type ICarouselPackage, ProposalCarousel } from '../../Purchase/ProposalCarousel';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { useArea } from '../../stores/areas';
import { useColors } from '../../theme';

interface OfferStepProps extends PropsWithChildren {
  /** Missing while the offer is still to come. */
  card?: ICarouselPackage;
  /** Stands in the place of the card while the offer is still to come. */
  waiting?: string;
  /**
   * Called after the press has been logged; showing the covers is left to the caller.
   */
  onShowCovers: () => void;
  /** While a promise that it returned is under way, the button ignores further presses. */
  onBuy: () => unknown;
}

/**
 * Milliseconds, counted from mounting.
 */
const UNTIL_DRAWN = 150;

/** An offer to look through, to confirm and to buy. */
export function OfferStep({ card, waiting, onShowCovers, onBuy, children }: OfferStepProps) {
  const area = useArea();
  const identify = useIdentifier();
  const identifyForProduct = useProductIdentifier();
  const { primary } = useColors();
  // Can be ticked while the offer is still to come, since the button checks for the card
  // separately.
  const [isDeclared, setIsDeclared] = useState(false);
  // The page slides in first.
  const [isDrawn, setIsDrawn] = useState(false);
  // Runs once per mount, and the cleanup stops the timer if the page goes away sooner. A card
  // present from the start waits 150 ms; one that comes after a second is drawn at once.
  useEffect(() => {
    const timer = setTimeout(() => setIsDrawn(true), UNTIL_DRAWN);
    return () => clearTimeout(timer);
  }, []);

  const showCovers = () => {
    logInPurchase(area, 'policy_coverage_click');
    onShowCovers();
  };

  // The button looks at the card and the declaration but not at isDrawn, which only governs the
  // drawing. The carousel expects a list, so the single card is wrapped in an array.
  return (
    <>
      <PurchaseStep
        step="Poliçe İşlemleri"
        button="Satın Al"
        control="buyInsurance"
        canContinue={isDeclared && card !== undefined}
        onContinue={onBuy}
      >
        {card && isDrawn ? (
          <ProposalCarousel
            {...identify('packageCarousel')}
            proposalArray={[card]}
            tableTitle=""
            selectedPackageIndex={onlyOne}
            isThereGuaranteePdf
            onShowGuaranteePdf={showCovers}
          />
        ) : (
          <View style={[styles.placeholder, { borderColor: primary }]}>
            <Text typography="h3" center>
              {waiting}
            </Text>
          </View>
        )}
        <CheckBoxWithExplanation
          {...identifyForProduct('checkBoxComponent')}
          isRequired
          value={isDeclared}
          handleValue={() => setIsDeclared(!isDeclared)}
          explanation="Bilgilerimin doğruluğunu beyan ediyorum."
        />
      </PurchaseStep>
      {children}
    </>
  );
}

/**
 * With one package there is no selection to follow, so the callback does nothing. Standing outside
 * the component, it is the same function at every render.
 */
const onlyOne = () => undefined;

/**
 * The minimum height reserves room for the card, so the checkbox below moves less when the card
 * replaces the placeholder.
 */
const styles = StyleSheet.create({
  placeholder: {
    minHeight: 360,
    marginTop: 24,
    justifyContent: 'center',
    backgroundColor: 'white',
    borderBottomWidth: 3,
    borderRadius: 12,
  },
});
