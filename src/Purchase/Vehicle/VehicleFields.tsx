/*
 * Draws a field and a picker for each level of the vehicle catalogue. Choices, lists and locks
 * come from `useVehicleChoice`; the one state kept here is which field was pressed. A press asks
 * for the lists, the picker opens once its list has items, and the item chosen goes back through
 * `choose`.
 */
import { Fragment, useState } from 'react';
import { SearchableSelectPicker } from '../../Components/SearchableSelectPicker';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { isChosen, type Level, levels } from './catalogue';
import type { useVehicleChoice } from './useVehicleChoice';

const labels: Record<Level, string> = {
  modelYear: 'Model Yılı',
  brand: 'Marka',
  useType: 'Kullanım Tipi',
  usageType: 'Kullanım Şekli',
  model: 'Model',
  modelDetail: 'Model Detayı',
};

/** Six lists, each of which depends on the choices above it. */
export function VehicleFields({
  choice,
  lists,
  locked,
  isLoading,
  askForLists,
  choose,
}: ReturnType<typeof useVehicleChoice>) {
  const identify = useProductIdentifier();
  /** The field that the customer has pressed. Its list opens as soon as it is there. */
  const [touched, setTouched] = useState<Level>();

  return levels.map((level, index) => {
    // Undefined until the list is known, which may show as loading. An empty list means that
    // nothing fits, and the field says so.
    const list = lists[level];
    const isLocked = locked.includes(level);
    // The first level has none before it, so `every` is true and the year can be chosen at once.
    // With year and brand chosen, `useType` opens up, while `usageType` still waits for it.
    const isReached = levels.slice(0, index).every((earlier) => isChosen(choice[earlier]));
    return (
      <Fragment key={level}>
        <TextInputHoveringLabel
          {...identify(level)}
          inputType="searchable"
          label={labels[level]}
          value={choice[level].value}
          isIncomplete={!isChosen(choice[level])}
          searchableInputPlaceHolder={list?.length === 0 ? 'Uygun araç bulunamadı' : ''}
          forceDisabled={isLocked || !isReached}
          loading={isLoading && isReached && !isLocked && !list}
          onTouch={() => {
            // Remembered even if the list is not there yet, so that the customer need not press
            // again when it arrives.
            setTouched(level);
            askForLists();
          }}
          // Nothing is typed here: the sheet below opens, and tells what was chosen.
          onChangeText={() => undefined}
        />
        <SearchableSelectPicker
          {...identify(level)}
          visible={touched === level && Boolean(list?.length)}
          label={labels[level]}
          data={list}
          chosen={choice[level].value}
          onDismiss={(item) => {
            // Closes the picker in either case. Without an item the choice stays as it was, and so
            // do the later ones that `choose` may clear.
            setTouched(undefined);
            if (item) choose(level, item);
          }}
        />
      </Fragment>
    );
  });
}
