/*
 * Lists the test environments in a searchable field, and on a choice stores the environment and
 * restarts the app.
 */
import { PageContainer } from '../Components/PageContainer';
import { TextInputHoveringLabel } from '../Components/TextInputHoveringLabel';
import { restartApp } from '../platform/restartApp';
import {
  chooseEnvironment,
  envFromStorage,
  testEnvironments,
} from '../services/client/environment';

/**
 * Capitals are for display; `name` keeps the spelling that gets stored.
 */
const choices = testEnvironments.map((name) => ({ name, value: name.toUpperCase() }));

/** Takes testers to another back-end. */
export default function DeveloperMenu() {
  return (
    <PageContainer>
      <TextInputHoveringLabel
        label="Enviroment"
        inputType="searchable"
        value={envFromStorage?.toUpperCase() ?? ''}
        data={choices}
        onChangeText={() => {}}
        onChangeData={({ name }) => {
          // Must come before the restart, or the app would start again with the old environment.
          chooseEnvironment(name);
          restartApp();
        }}
      />
    </PageContainer>
  );
}
