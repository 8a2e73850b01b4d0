/*
 * Walks through the vehicle form of a traffic policy whose details are only partly known, and
 * checks what it passes on to the summary. The known details are put into the store before the
 * screen opens, the gaps are filled by hand from a catalogue that gives the same eight kinds each
 * time, and the final route params are compared as a whole.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import { emptyPolicyAssetDetails, emptyReferencePolicy, useTempTrafficStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { CarInfo } from './CarInfo';

const kind = (extCode: string) => ({ extCode, value: `kind ${extCode}` });
/** The catalogue answers each question with them. */
const kinds = ['09', '15', '1', '2', '3', '4', '5', '6'].map(kind);

const user = userEvent.setup();
/**
 * Opens the list of a field and presses one of its entries. The slash in the pattern keeps 'model'
 * from also matching 'modelDetail'.
 */
const choose = async (field: string, value: string) => {
  await user.press(screen.getByTestId(new RegExp(`:${field}/`)));
  await user.press(screen.getByText(value));
};

test('what the registries lack is filled in, and what they know stays as it is', async () => {
  const known = {
    ...emptyPolicyAssetDetails(),
    modelYear: 1987,
    make: { extCode: '138', value: 'TOYOTA' },
    ownershipDocumentDate: '04-05-2023',
    vinNumber: 'NMT1',
    referencePolicy: emptyReferencePolicy(),
  };
  useTempTrafficStore.in(noArea).setPolicyAssetDetails(known);
  fakeNetwork({ '/vehicle/getVehicleMakeDetails': { makeList: kinds } });
  await openScreens({ CarInfo }, { params: { renewal: true }, leadsTo: ['Summary'] });

  await user.press(screen.getByTestId(/:useType\//));
  // The catalogue does return 09 and 15, so their absence shows that the form leaves them out.
  expect(screen.queryByText(/kind (09|15)/)).toBeNull();
  await user.press(screen.getByText('kind 1'));
  await choose('usageType', 'kind 2');
  await choose('model', 'kind 3');
  await choose('modelDetail', 'kind 4');
  expect(screen.getByDisplayValue('04.05.2023')).toBeDisabled();
  expect(screen.getByDisplayValue('NMT1')).toBeDisabled();
  await user.type(screen.getByTestId(/:engineNumber/), 'M1');

  // He has mistaken the model. The engine is still that of his car.
  await choose('model', 'kind 5');
  expect(screen.getByDisplayValue('M1')).toBeVisible();
  await choose('modelDetail', 'kind 6');
  await user.press(screen.getByText('Aracımda hasar olmadığını beyan ediyorum.'));
  await user.press(screen.getByText('Devam'));

  const { referencePolicy: _, ...vehicle } = known;
  // The names change on the way: useType ends as mainVehicleType, usageType as vehicleType, model
  // as mainModel and modelDetail as model. The date is stored as 04-05-2023, shown as 04.05.2023
  // and passed on as 04/05/2023.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({
    policyDetail: [
      {
        ...vehicle,
        mainVehicleType: kind('1'),
        vehicleType: kind('2'),
        mainModel: kind('5'),
        model: kind('6'),
        ownershipDocumentDate: '04/05/2023',
        motorNumber: 'M1',
      },
    ],
    renewal: true,
  });
});
