import { PageContainer } from '../../Components/PageContainer';

/** An empty page. The payment passes it on its way home, so that nothing of the purchase shows. */
export default function RedirectScreen() {
  return <PageContainer />;
}
