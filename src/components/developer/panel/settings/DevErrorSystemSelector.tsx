/*
 * Ties the stored isActive flag to a Disable/Enable pair, whose presses go straight to
 * DevSettingsClass with the wanted state.
 */
import { DevSettingsClass } from '../../DevSettingsClass';
import { errorSystemOf, type StoredSettings } from './errorSystemOf';
import { OnOffSetting } from './OnOffSetting';

export const DevErrorSystemSelector = ({ settings }: { settings: StoredSettings }) => (
  <OnOffSetting
    title="Error System:"
    subtitle="Enables/disables all error system."
    isOn={errorSystemOf(settings).isActive}
    onChange={DevSettingsClass.changeErrorSystemActivity}
  />
);
