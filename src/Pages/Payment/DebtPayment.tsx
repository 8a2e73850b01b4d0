import type { StackScreenProps } from '@react-navigation/stack';
import { useOwnPage } from '../../Components/useOwnPage';
import type { HomeRoutes } from '../../navigation/routes/home';
import Payment from './Payment';

/** A debt is the customer's own, and no purchase around it begins again when his session ends. */
export default function DebtPayment(props: StackScreenProps<HomeRoutes, 'HomePayment'>) {
  const { isOwn } = useOwnPage(props.route.params);
  return isOwn && <Payment {...props} />;
}
