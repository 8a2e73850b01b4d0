/*
 * Fills the policy store with sample policies and checks which agencies customerAgencies makes of
 * them.
 */
import { type IPolicy, noPolicy, usePolicies } from '../../stores';
import { customerAgencies, ownAgency } from './agencies';

const soldBy = (agentName: string, agentNumber: string): IPolicy => ({
  ...noPolicy(),
  agentName,
  agentNumber,
});

// Two agents of 110113 must give one entry, with the trailing space trimmed. The call centre and
// the policy without an agent's name must give none.
usePolicies.getState().setActivePolicies({
  VEHICLE: [soldBy('Moda Sigorta ', '1101130001'), soldBy('Moda Sigorta', '1101130002')],
  RESIDENCE: [soldBy('Poliksa Çağrı Merkezi', '100410001'), soldBy('', '1102020001')],
  TRAVEL: [soldBy('Kızılay Şubesi', '6110420001')],
});
/**
 * Read after the policies are set, since getState returns the state of that moment.
 */
const { activePolicies } = usePolicies.getState();

test('a customer buys from the agencies of his policies, unless he belongs to one', () => {
  expect(customerAgencies({ extCode: '', value: '' }, activePolicies)).toEqual([
    ownAgency,
    { extCode: '110113', value: 'Moda Sigorta' },
    { extCode: '611042', value: 'Kızılay Şubesi' },
  ]);
  const own = { extCode: '110577', value: 'Işık Sigorta' };
  expect(customerAgencies(own, activePolicies)).toEqual([own]);
});
