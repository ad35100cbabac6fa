/*
 * Offers one box for each available environment, marks the stored one and saves a press through
 * ChangeApiEndPoint.
 */
import { type ApiEnvironment, offeredEnvironments } from '@/api/environments';
import { ChangeApiEndPoint } from '../requests/DeveloperGetRequestsAndResponses';
import { OptionBox } from './OptionBox';
import { SettingsPart } from './SettingsPart';

/**
 * The Record type demands a title for every ApiEnvironment, so a new one does not compile until it
 * is named here, even if it is seldom offered.
 */
const titles: Record<ApiEnvironment, string> = {
  production: 'Production',
  staging: 'Staging',
  dev: 'Development',
  dev1: '1 Dev',
  dev2: '2 Dev',
  dev3: '3 Dev',
  dev4: '4 Dev',
  dev5: '5 Dev',
};

/** Which backend the app talks to from its next start on. */
export const DevEvnvironmentSelector = ({ apiEndPoint }: { apiEndPoint: string }) => (
  <SettingsPart title="Environment:">
    {offeredEnvironments().map((id) => (
      <OptionBox
        key={id}
        title={titles[id]}
        isSelected={id === apiEndPoint}
        onPress={() => ChangeApiEndPoint(id)}
      />
    ))}
  </SettingsPart>
);
