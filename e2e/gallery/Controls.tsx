/*
 * Shows the basic controls one under another: buttons, check boxes, radio buttons, text inputs and
 * a warning. Each group is a component with its own state, so a change in one does not touch the
 * others. The groups print their state as text where a test needs to read it, such as the count of
 * sent requests or the JSON of the inputs.
 */
import { useState } from 'react';
import { CheckBoxWithExplanation } from '../../src/Components/CheckBoxWithExplanation';
import { ScrollPageContainer } from '../../src/Components/PageContainer';
import { RadioButton } from '../../src/Components/RadioButton';
import { RadiusButton } from '../../src/Components/RadiusButton';
import { SvgComponent } from '../../src/Components/SvgComponent';
import { Text } from '../../src/Components/Text';
import { TextInputHoveringLabel } from '../../src/Components/TextInputHoveringLabel';
import { UserAvatar } from '../../src/Components/UserAvatar';
import { ValidatorProvider } from '../../src/Components/ValidatorProvider';
import { WarningModal } from '../../src/Components/WarningModal';

/**
 * Resolves after that many seconds: seconds(1) waits 1000 ms. It never rejects.
 */
const seconds = (count: number) => new Promise((resolve) => setTimeout(resolve, count * 1000));

export function Controls() {
  return (
    <ScrollPageContainer style={{ gap: 12 }}>
      <Buttons />
      <CheckBoxes />
      <Options />
      <Inputs />
      <Notice />
    </ScrollPageContainer>
  );
}

/**
 * Counts how often a press got through to `send`. The handler stays pending for a second after
 * counting, which stands for a slow request: two quick presses that both get through make the
 * heading show 2. The button with testID "locked" leaves out `disabled`, while the one with testID
 * "send" passes it.
 */
function Buttons() {
  const [sent, setSent] = useState(0);
  const send = async () => {
    // Counts from the latest state, since a second call may start while the first still waits;
    // `sent + 1` could use an outdated number and lose a press.
    setSent((count) => count + 1);
    await seconds(1);
  };
  return (
    <>
      <Text typography="h2">Gönderilen: {sent}</Text>
      <RadiusButton disabled innerText="Gönder" onPress={send} testID="send" />
      <RadiusButton innerText="Devam" onPress={send} testID="locked" />
      <RadiusButton buttonActivity innerText="Devam" onPress={send} />
      <RadiusButton disabled innerText="Kişisel Bilgilerimi Kalıcı Olarak Sil" />
      <RadiusButton
        disabled
        innerText="Vazgeç"
        backGroundColor="#FFFFFF"
        borderColor="#FB5252"
        color="#FB5252"
        width={120}
        height={36}
      />
    </>
  );
}

/**
 * The boxes hold no state of their own here: handleValue gets no new value, so each handler flips
 * the value of the current render. One box starts unchecked, one checked, and the third stays
 * checked because its handler does nothing. That one also passes an element instead of a string as
 * explanation.
 */
function CheckBoxes() {
  const [isDeclared, setIsDeclared] = useState(false);
  const [wantsCar, setWantsCar] = useState(true);
  return (
    <>
      <CheckBoxWithExplanation
        value={isDeclared}
        handleValue={() => setIsDeclared(!isDeclared)}
        explanation="Aracımda hasar olmadığını, verdiğim bilgilerin doğru ve eksiksiz olduğunu beyan ediyorum."
        testID="declaration"
      />
      <CheckBoxWithExplanation
        value={wantsCar}
        handleValue={() => setWantsCar(!wantsCar)}
        explanation="İkame araç talep ediyorum."
      />
      <CheckBoxWithExplanation
        disabled
        value
        handleValue={() => {}}
        explanation={<Text color="primary">Bilgilendirme formunu okudum.</Text>}
      />
    </>
  );
}

function Options() {
  // The text of an option is also its identity, so this must equal one of the strings below.
  // Otherwise no button gets the border of 6 that marks the choice, and all are drawn with 1.
  const [chosen, setChosen] = useState('Evet');
  return (
    <>
      {['Evet', 'Hayır, evimde hırsızlık girişimi dışında bir hasar oluşmadı'].map((option) => (
        <RadioButton
          key={option}
          text={option}
          borderWidth={option === chosen ? 6 : 1}
          onPress={() => setChosen(option)}
        />
      ))}
    </>
  );
}

const validator = new ValidatorProvider();
/**
 * The index becomes the key, so the first entry is { key: 0, value: 'Mühendis' }.
 */
const jobs = ['Mühendis', 'Öğretmen', 'İşçi'].map((value, key) => ({ key, value }));

/**
 * One string of state for each editable input, dates and times included, all printed together as
 * JSON under the testID "form". The plate and the birthday start filled, so there is something to
 * clear or change; the others start empty. The last two inputs have fixed values and ignore
 * changes, because they show the loading and the uneditable look.
 */
function Inputs() {
  const [tckn, setTckn] = useState('');
  const [note, setNote] = useState('');
  const [plate, setPlate] = useState('34 ABC 123');
  const [job, setJob] = useState('');
  const [birthday, setBirthday] = useState('05/12/1990');
  const [visit, setVisit] = useState('');
  return (
    <>
      <TextInputHoveringLabel
        label="TC Kimlik No"
        value={tckn}
        onChangeText={setTckn}
        error={validator.tcknValidator(tckn) ? undefined : 'Hatalı TC Kimlik Numarası'}
        keyboardType="number-pad"
        maxLength={11}
        testID="tckn"
      />
      <TextInputHoveringLabel
        inputType="closable"
        label="Plaka"
        value={plate}
        onChangeText={setPlate}
        onClear={() => setPlate('')}
        testID="plate"
      />
      <TextInputHoveringLabel
        inputType="textarea"
        label="Hasarın nasıl oluştuğunu kısaca anlatın"
        value={note}
        onChangeText={setNote}
        testID="note"
      />
      <TextInputHoveringLabel
        inputType="searchable"
        label="Meslek"
        value={job}
        onChangeText={setJob}
        data={jobs}
        searchableInputPlaceHolder="Seçiniz"
        placeHolder="Meslek ara"
        testID="job"
      />
      <TextInputHoveringLabel
        inputType="dateTimePicker"
        label="Doğum Tarihi"
        value={birthday}
        onChangeText={setBirthday}
        maxDateValue={new Date()}
        testID="birthday"
      />
      <TextInputHoveringLabel
        inputType="dateTimePicker"
        dateType="time"
        label="Ziyaret Saati"
        value={visit}
        onChangeText={setVisit}
        testID="visit"
      />
      <TextInputHoveringLabel loading label="Ad" value="Ayşe" onChangeText={() => {}} />
      <TextInputHoveringLabel
        forceDisabled
        editable={false}
        showArrow
        label="Soyad"
        value="Yılmazoğulları Karamustafaoğlu Büyükkılıç"
        onChangeText={() => {}}
      />
      <Text testID="form">{JSON.stringify({ tckn, note, plate, job, birthday, visit })}</Text>
    </>
  );
}

/**
 * The warning is shown as long as isVisible is true. Both of its buttons just set it to false, and
 * the modal also gets the setter, so it can close itself.
 */
function Notice() {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <RadiusButton disabled innerText="Uyarı" onPress={() => setIsVisible(true)} testID="warn" />
      <WarningModal
        visible={isVisible}
        setIsVisible={setIsVisible}
        header="Uyarı"
        text="Fotoğraf eklemeden devam ederseniz hasar dosyanızın sonuçlanması uzayabilir."
        buttonText="Fotoğraf Ekle"
        backToMainPage="Fotoğrafsız Devam Et"
        onPress={() => setIsVisible(false)}
        onBackPress={() => setIsVisible(false)}
        asset="VehicleAndHousingDamageStack"
        assetName="damagePhoto"
        testID="warning"
      />
      <UserAvatar size={42} />
      <SvgComponent width={34} height={34} />
    </>
  );
}
