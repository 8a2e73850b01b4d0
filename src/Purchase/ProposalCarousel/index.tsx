/*
 * Shows the offered packages as cards and holds what its parts share: the position on show, and
 * whether the contents or the comparison are open. Swipes and dots set the position; effects then
 * tell the caller and put the title in the payment store, and the contents modal reads the package
 * at that same position. With fewer than two packages both the compare button and the table are
 * left out.
 */
import { useEffect, useState } from 'react';
import { type Identifier, partOf } from '../../Components/useIdentifier';
import { products } from '../../products';
import { useInsurance, usePayment } from '../../stores';
import { ComparisonTable } from './ComparisonTable';
import { PackageCard } from './PackageCard';
import { PacketContentModal } from './PacketContentModal';
import { PagedCarousel } from './PagedCarousel';
import { compare, type ICarouselPackage } from './packages';

export type { ICarouselPackage } from './packages';

interface ProposalCarouselProps extends Partial<Identifier> {
  proposalArray: ICarouselPackage[];
  /** Over the comparison of the packages. */
  tableTitle: string;
  /** Told the position of the package on show: at first, after each swipe, and when it is another function. */
  selectedPackageIndex: (index: number) => void;
  isThereGuaranteePdf?: boolean;
  /** For the package on show. */
  onShowGuaranteePdf?: () => void;
}

/** The packages that a purchase offers: one by one as cards, or side by side in a table. */
export function ProposalCarousel({
  proposalArray,
  tableTitle,
  selectedPackageIndex,
  isThereGuaranteePdf = false,
  onShowGuaranteePdf = () => {},
  ...identifier
}: ProposalCarouselProps) {
  const { extCode: product } = useInsurance().product;
  const { setPaymentCardPackageTitle } = usePayment();
  const [index, setIndex] = useState(0);
  const [isComparing, setIsComparing] = useState(false);
  const [isContentOpen, setIsContentOpen] = useState(false);
  // An answer may be incomplete. A cover without a name says nothing.
  const packages = proposalArray.map((offer) => ({
    ...offer,
    covers: offer.covers.filter(({ label }) => label),
  }));
  // Undefined while there are no packages, which the title effect and the contents modal allow
  // for.
  const shown = packages[index];
  const canCompare = packages.length > 1;
  // For pets the identifiers of the cards leave out the position, and a dash in the comparison
  // stays a dash instead of becoming `Yok`.
  const isOfPets = product === products.pet.extCode;

  // Runs again when either dependency changes, so a caller that passes a new function at each
  // render is told the position at each render.
  useEffect(() => {
    selectedPackageIndex(index);
  }, [index, selectedPackageIndex]);

  // Taken out as a string because `packages` is built anew at each render: an effect that depended
  // on `shown` would run every time.
  const title = shown?.title;
  useEffect(() => {
    if (title !== undefined) setPaymentCardPackageTitle(title);
  }, [title, setPaymentCardPackageTitle]);

  const identify = (control: string) => partOf(identifier, control);

  return (
    <>
      <PagedCarousel
        data={packages}
        index={index}
        onSnapToItem={setIndex}
        renderItem={({ item, index: position }) => (
          <PackageCard
            content={item}
            identify={(control) =>
              identify(`${control}/${product}${isOfPets ? '' : `/${position}`}`)
            }
            onCompare={canCompare ? () => setIsComparing(true) : undefined}
            onShowContent={() => setIsContentOpen(true)}
            onShowGuaranteePdf={isThereGuaranteePdf ? onShowGuaranteePdf : undefined}
          />
        )}
      />
      {shown?.policyDetail && (
        <PacketContentModal
          isOpen={isContentOpen}
          content={shown}
          closeModal={setIsContentOpen}
          control={isOfPets ? 'closePetPacketContentModal' : 'closePacketContentModal'}
        />
      )}
      {canCompare && (
        <ComparisonTable
          isOpen={isComparing}
          setIsOpen={setIsComparing}
          title={tableTitle}
          comparison={compare(packages, isOfPets ? '-' : undefined)}
          closeIdentifier={identify(`CompareTableCloseButton/${product}`)}
        />
      )}
    </>
  );
}
