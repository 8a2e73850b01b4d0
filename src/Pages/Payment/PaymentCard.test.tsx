import { render, screen } from '@testing-library/react-native';
import { type IPaymentInfo, useHealth, useInsurance, usePayment } from '../../stores';
import { PaymentCard } from './PaymentCard';

const summary: IPaymentInfo = { title: 'Poliçe', number: '84213377', price: '1500', type: 'buy' };

const show = async (change: Partial<IPaymentInfo> = {}) => {
  await render(<PaymentCard summary={{ ...summary, ...change }} priceBefore="2000" />);
};

test.each([
  [
    956,
    'TSS_Tamamlayıcı',
    'Tamamlayıcı Sağlık (Yatışlı + Yatışsız)',
    'Network Tamamlayıcı, Ayakta + Yatışlı',
  ],
  [956, 'TSS_Eko', 'Tamamlayıcı Sağlık (Yatışlı)', 'Network Tamamlayıcı Eko, Yatışlı'],
  [732, '', 'Standart', 'Konut'],
  [701, '', 'Standart', 'Standart'],
])(
  'the package of product %i, "%s", "%s" reads "%s"',
  async (extCode, networkCode, title, line) => {
    useInsurance.getState().setProduct({ ...useInsurance.getState().product, extCode });
    useHealth.setState(({ healthRequest }) => ({
      healthRequest: { ...healthRequest, networkCode },
    }));
    usePayment.getState().setPaymentCardPackageTitle(title);
    await show();
    expect(screen.getByText(line)).toBeOnTheScreen();
  },
);

test('a debt has no proposal number', async () => {
  await show({ type: 'debt' });
  expect(screen.queryByText(/Teklif No/)).toBeNull();
});
