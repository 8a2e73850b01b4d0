/*
 * Fills BankModal with the message about the customer's own tie to the bank and two ways on. One
 * button hides the window and opens the area for buying home insurance; the other only hides it.
 */
import { RadiusButton } from '../../../Components/RadiusButton';
import { useIdentifier } from '../../../Components/useIdentifier';
import { openArea } from '../../../navigation/areas';
import { BankModal, type BankModalProps } from './BankModal';

/** Says that the customer's own tie to the bank has been added. */
export function TulvarBankModal(props: BankModalProps) {
  const identify = useIdentifier();
  const close = () => props.setIsVisible(false);
  return (
    <BankModal
      {...props}
      picture="puzzles"
      title="Tulvar Bankası kurum bağlantınız eklenmiştir."
      text="TULVAR yakın bağlantılarınızı profil sayfasındaki Üyelik Bilgileri bölümünden ekleyebilirsiniz."
    >
      <RadiusButton
        {...identify('getOffer')}
        innerText="Teklif Al"
        disabled
        isOutlined
        onPress={() => {
          // The visibility belongs to the owner of the window, so it is set back before leaving
          // for the other area.
          close();
          openArea('HomeBuyInsuranceNavigator', undefined);
        }}
      />
      <RadiusButton {...identify('edit')} innerText="Düzenle" disabled onPress={close} />
    </BankModal>
  );
}
