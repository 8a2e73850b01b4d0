/*
 * Renders the carousel with two packages written out by hand, above a button that cannot be
 * pressed. Nothing is requested or stored, and a choice of package has no effect. The first
 * package fills the optional parts, while the second goes without most of them and has a title
 * long enough to wrap.
 */
import { ScrollPageContainer } from '../../Components/PageContainer';
import { RadiusButton } from '../../Components/RadiusButton';
import { type ICarouselPackage, ProposalCarousel } from '../../Purchase/ProposalCarousel';

/** Shows developers all that a card of the package carousel can hold. No screen leads here. */
export default function CarouselExample() {
  return (
    <ScrollPageContainer>
      <ProposalCarousel
        proposalArray={packages}
        tableTitle="Deneme"
        selectedPackageIndex={keepNothing}
      />
      <RadiusButton innerText="Seç" disabled />
    </ScrollPageContainer>
  );
}

/**
 * The carousel is given a callback for the selected package, and this page has no use for the
 * answer. Like the packages, it is declared below the component but read only on render, when the
 * module has loaded.
 */
const keepNothing = () => {};

/**
 * Spread into two covers that differ in label. It holds neither label nor value, so it overwrites
 * nothing there.
 */
const examination = { description: 'Yılda 2 defa anlaşmalı kurumlarda', innerCovers: [] };

/**
 * The values range over an amount, a count, the text '0.0', a word and a bare hyphen. Inner covers
 * are filled, empty or, in the second package, absent. Two covers share the label 'Check-up', so a
 * label does not identify a cover within its package. One discount has no icon, and the second
 * package has no discounts at all.
 */
const packages: ICarouselPackage[] = [
  {
    title: 'Örnek Paket',
    extraPolicyInfo: [
      { label: 'Başlangıç Tarihi', value: '01-01-2030' },
      { label: 'Bitiş Tarihi', value: '01-01-2031' },
    ],
    covers: [
      {
        label: 'Tedavi masrafları',
        value: '10000 ₺',
        description: '10000 ₺ ile sınırlı olmak üzere tedavi masrafları;',
        innerCovers: ['Kaza', 'Yanık', 'Zehirlenme'],
      },
      { label: 'Muayene', value: '2 defa', ...examination },
      { label: 'Diş temizliği', value: '2 defa', ...examination },
      { label: 'Asistan hizmeti', value: '0.0', description: 'Sınırsız', innerCovers: [] },
      { label: 'Check-up', value: 'İndirimli', description: '%50 indirim', innerCovers: [] },
      { label: 'Check-up', value: '-', description: '', innerCovers: [] },
    ],
    policyDetail: { label: 'Paket içeriğini görüntüleyin' },
    extraDetails: [{ description: 'Yurt dışında tedavi', innerCovers: ['Ameliyat', 'İlaç'] }],
    discounts: [
      { label: 'Hasarsızlık indirimi', value: '%20', icon: 'Gift' },
      { label: 'Size Özel Kampanyalar', value: '-', icon: 'Sales' },
      { label: 'Yenileme indirimi', value: '-50 ₺' },
    ],
    totalPrice: '800 ₺',
  },
  {
    title: 'Adı Uzun Olan ve İki Satıra Sığan Geniş Örnek Paket',
    covers: [
      {
        label: 'Tedavi masrafları',
        value: '25000 ₺',
        description: '25000 ₺ ile sınırlı olmak üzere tedavi masrafları',
      },
      { label: 'Muayene', value: 'Sınırsız', description: 'Dilediğiniz kadar' },
    ],
    policyDetail: { label: 'Paket içeriğini görüntüleyin' },
    discounts: [],
    totalPrice: '1450.5 ₺',
  },
];
