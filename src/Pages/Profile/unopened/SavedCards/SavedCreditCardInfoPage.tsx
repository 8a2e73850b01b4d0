/*
 * Shows the cards held in the contact store, or a picture with a note when there are none.
 */
import { EmptyList } from '../../../../Components/EmptyList';
import { ScrollPageContainer } from '../../../../Components/PageContainer';
import { Picture } from '../../../../Components/Picture';
import { useContact } from '../../../../stores';
import { MainProfileCreditCards } from './MainProfileCreditCards';

/** The cards that the insurer has stored for the customer. */
export function SavedCreditCardInfoPage() {
  // Read through the hook, so the page follows the store. The list must be an array, as its length
  // is read straight away.
  const { contactBankAccountList: cards } = useContact();
  return (
    <ScrollPageContainer>
      {cards.length > 0 ? (
        <MainProfileCreditCards cards={cards} />
      ) : (
        <EmptyList
          picture={<Picture group="insurancePolicy" name="noItemsFound" />}
          text="Kayıtlı kartınız bulunmamaktadır."
        />
      )}
    </ScrollPageContainer>
  );
}
