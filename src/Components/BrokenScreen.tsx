/*
 * Draws a picture, a short apology and a button in the usual page frame. It keeps no state:
 * another attempt at the screen is left to `tryAgain`, which the parent hands in.
 */
import { useNavigation } from '@react-navigation/native';
import { goHome } from '../navigation';
import { EmptyList } from './EmptyList';
import { PageContainer } from './PageContainer';
import { Picture } from './Picture';
import { RadiusButton } from './RadiusButton';
import { useIdentifier } from './useIdentifier';

/** Stands in the place of a screen that cannot be drawn. */
export function BrokenScreen({ tryAgain }: { tryAgain: () => void }) {
  const identify = useIdentifier();
  // A function, not a value: `leave` asks it after `goHome`, when the answer may differ from that
  // at the time of drawing.
  const { isFocused } = useNavigation();
  const leave = () => {
    goHome();
    // It may be the home screen itself.
    if (isFocused()) tryAgain();
  };
  return (
    <PageContainer>
      <EmptyList
        picture={<Picture group="insurancePolicy" name="noItemsFound" />}
        text="Bu sayfayı şu anda gösteremiyoruz. Lütfen daha sonra tekrar deneyiniz."
      >
        <RadiusButton {...identify('home')} innerText="Ana Sayfa" disabled onPress={leave} />
      </EmptyList>
    </PageContainer>
  );
}
