import { choose, openFromMenu, press, see, signIn } from './customer';

test('a customer looks for an agency around her, and where she spends her holidays', async () => {
  await signIn();
  await openFromMenu('En Yakın');
  await press('TheNearest:acente');
  await see(/Çankaya/);
  await press('Agency:filter');
  await choose('Agency:city', 'İzmir');
  await choose('Agency:county', 'Çeşme');
  await press('Agency:filterButton');
  await press('Agency:marker/1');
  await press('Agency:directions');
});
