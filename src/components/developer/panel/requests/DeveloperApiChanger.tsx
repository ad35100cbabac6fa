/*
 * Builds the head button that opens an action sheet for the app as a whole. The entries are worked
 * out on each render: one API switch for each environment that is both listed here and offered,
 * then two fixed actions. The sheet is given the titles only and answers with an index, which
 * leads back to the function to run.
 */
import { type ApiEnvironment, offeredEnvironments } from '@/api/environments';
import { IconThreeDot } from '@/components/icons/controlIcons';
import { Language } from '@/localization/Language';
import { showNotice } from '@/localization/showNotice';
import { showActionSheet } from '@/platform/screen/dialogs';
import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { GetUserId } from '@/store/session';
import { DevSettingsClass } from '../../DevSettingsClass';
import { HeadButton } from '../look/HeadButton';
import { ChangeApiEndPoint } from './DeveloperGetRequestsAndResponses';

/**
 * Sets both the order and the wording of the switch entries; an offered environment that is not
 * listed here gets no entry.
 */
const environments: [ApiEnvironment, title: string][] = [
  ['production', 'Production'],
  ['staging', 'Staging'],
  ['dev', 'Dev'],
];

/** Opens the list of what can be done with the app as a whole. */
export function DeveloperApiChanger({ closeModal = () => {} }: { closeModal?: () => void }) {
  const offered = offeredEnvironments();
  // Title and function stay together in one pair, so leaving out an environment cannot shift them
  // apart. With production and dev offered, the indexes are 0 Production, 1 Dev, 2 Close, 3
  // Trigger.
  const actions: [title: string, act: () => void][] = [
    ...environments
      .filter(([name]) => offered.includes(name))
      .map(([name, title]): [string, () => void] => [
        `Switch API - ${title}`,
        () => ChangeApiEndPoint(name),
      ]),
    [
      'Close Developer Helper',
      () => {
        showNotice('Developer helper is closed.');
        closeModal();
        DevSettingsClass.hideDevHelper();
      },
    ],
    [
      'Trigger an Error',
      () =>
        notifyBugsnagAboutError(new Error('Test error.'), 'errorTriggeredFromDevMenu', {
          userId: GetUserId(),
        }),
    ],
  ];
  const choose = () =>
    showActionSheet({
      title: 'SELECT ACTION',
      options: actions.map(([title]) => title),
      cancelText: Language('acc_quit'),
      // An index outside the list runs nothing, thanks to the optional call.
      onSelect: (index) => actions[index]?.[1](),
    });
  return <HeadButton label="Select action" Icon={IconThreeDot} onPress={choose} />;
}
