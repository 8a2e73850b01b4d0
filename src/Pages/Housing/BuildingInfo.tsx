/*
 * Asks six questions about a building, then its size and title deed, and writes the answers
 * straight into the earthquake application of the current area. One table drives the choice
 * fields, the check for completeness and the clearing of old answers, so the three stay in step.
 * Opening the page clears the building. Going on stores the dates of the policy and leads either
 * to the creditor of a pledged home or towards the offer.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { ChoiceField } from '../../Components/ChoiceField';
import { NOT_READ, ReadingNotice } from '../../Components/ReadingNotice';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { MISSING } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { yearFromToday } from '../../dayjs';
import type { DaskRoutes } from '../../navigation/routes/dask';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { getBuildingInfo } from '../../services/daskOperation';
import { noTitleDeed, useDaskStore, useInsurance } from '../../stores';
import { type Area, awaited, useArea } from '../../stores/areas';
import { TitleDeed } from './TitleDeed';
import { useWayToDaskOffer } from './useWayToOffer';

/**
 * Ties a field on the screen to its list of choices and to the two store fields for the chosen
 * code and its text. The names of a pair do not follow one pattern, as with constractionDamage and
 * constructionDamageText, so both are written out. The const assertion keeps them as literal
 * types, which lets them index the application and the lists.
 */
const questions = [
  {
    control: 'insuredBy',
    label: 'Sigorta Ettiren*',
    list: 'InsurerRoles',
    code: 'insurantRole',
    text: 'insurantRoleText',
  },
  {
    control: 'buildingUsageType',
    label: 'Daire Kullanım Şekli*',
    list: 'BuildingConstructionUsageType',
    code: 'constractionUsageType',
    text: 'constractionUsageTypeText',
  },
  {
    control: 'buildingType',
    label: 'Bina Yapı Tarzı*',
    list: 'BuildingType',
    code: 'constructionType',
    text: 'constructionTypeText',
  },
  {
    control: 'buildingAge',
    label: 'Bina İnşaat Yılı*',
    list: 'BuildingYears',
    code: 'constructionDates',
    text: 'constructionDateText',
  },
  {
    control: 'buildingNumberOfFloors',
    label: 'Bina Toplam Kat Sayısı*',
    list: 'BuildingFloorSize',
    code: 'constractionFloor',
    text: 'constractionFloorText',
  },
  {
    control: 'buildingDamageStatus',
    label: 'Bina Hasar Durumu*',
    list: 'BuildingStatus',
    code: 'constractionDamage',
    text: 'constructionDamageText',
  },
] as const;

/** What an earthquake insurance asks of the building. The application for it holds the answers. */
export function BuildingInfo() {
  const area = useArea();
  const identify = useProductIdentifier();
  const { navigate } = useNavigation<NavigationProp<DaskRoutes>>();
  const goOnToOffer = useWayToDaskOffer();
  const application = useDaskStore();
  const lists = useReading(() => awaited(getBuildingInfo, area), '', application.buildingInfo);
  // Kept in the page's state and not in the application, so it starts unticked when the page is
  // mounted anew.
  const [isPledged, setIsPledged] = useState(false);
  // The building of an address that was chosen before is another one.
  useLayoutEffect(() => forgetBuilding(area), [area]);

  const areaFault = faultOfArea(application.storeyArea);
  // Completeness is judged by the codes, while the fields on the screen show the texts.
  const isComplete = !areaFault && questions.every(({ code }) => application[code] !== '');

  const goOn = () => {
    // The dates are worked out at the moment of going on, and stored first because both ways below
    // leave this page.
    useDaskStore.setIn(area, yearFromToday());
    if (isPledged) return navigate('BankOrFinance');
    return goOnToOffer({ isSoldDigitally: useInsurance.in(area).isFromLink });
  };

  return (
    <PurchaseStep
      step="Adres Bilgileri"
      control="continue"
      canContinue={isComplete}
      missing={lists.state === 'failed' ? NOT_READ : undefined}
      onContinue={goOn}
    >
      {lists.state === 'failed' && <ReadingNotice of={lists} nothing="" />}
      {lists.state === 'ready' && (
        <>
          {questions.map(({ control, label, list, code, text }) => (
            <ChoiceField
              key={control}
              control={control}
              label={label}
              choices={lists.answer[list]}
              value={application[text]}
              onChoose={({ key, value }) =>
                useDaskStore.setIn(area, { [code]: key, [text]: value })
              }
            />
          ))}
          <TextInputHoveringLabel
            {...identify('grossArea')}
            label="Brüt Yüz Ölçümü (m²)*"
            value={application.storeyArea}
            onChangeText={application.setStoreyArea}
            error={areaFault}
            isCheckedLive
            keyboardType="numeric"
          />
          <TitleDeed />
          <Text typography="h4" color="blueGrey" style={styles.note}>
            *Yıldızla işaretlenen alanlar girilmesi zorunlu olan alanlardır.
          </Text>
          <CheckBoxWithExplanation
            {...identify('checkBoxComponent')}
            value={isPledged}
            handleValue={() => setIsPledged(!isPledged)}
            explanation="Rehin / Alacaklı var."
          />
        </>
      )}
    </PurchaseStep>
  );
}

/**
 * Builds pairs from the table, such as 'constructionType' with '' and 'constructionTypeText' with
 * '', and writes them in one update together with the empty title deed. The size is not in the
 * table and so survives a change of address.
 */
function forgetBuilding(area: Area) {
  const unanswered = questions.flatMap(({ code, text }) => [
    [code, ''],
    [text, ''],
  ]);
  useDaskStore.setIn(area, { ...Object.fromEntries(unanswered), ...noTitleDeed });
}

/**
 * Returns the message for a size that cannot be accepted, or undefined for a whole number from 10
 * to 9999. The order counts: an empty text would fail the pattern too, and the comparisons rely on
 * digits alone. So '12,5' stops at the pattern, '9' at the lower limit and '10000' at the upper
 * one.
 */
export function faultOfArea(typed: string): string | undefined {
  if (typed === '') return MISSING;
  if (!/^\d+$/.test(typed)) return 'Brüt yüz ölçümü tam sayı olmalıdır.';
  if (Number(typed) < 10) return "Brüt yüz ölçümü 10'dan az olamaz.";
  if (Number(typed) > 9999) return "Brüt yüz ölçümü 10000'den az olmalıdır.";
}

const styles = StyleSheet.create({ note: { marginTop: 20 } });
