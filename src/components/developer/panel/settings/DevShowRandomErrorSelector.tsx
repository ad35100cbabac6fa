/*
 * Ties the stored isRandomError flag to a Disable/Enable pair; the handler is passed unbound, so
 * it is called without a this.
 */
import { DevSettingsClass } from '../../DevSettingsClass';
import { errorSystemOf, type StoredSettings } from './errorSystemOf';
import { OnOffSetting } from './OnOffSetting';

export const DevShowRandomErrorSelector = ({ settings }: { settings: StoredSettings }) => (
  <OnOffSetting
    title="Show Random Error:"
    subtitle="Enables/disables random errors."
    isOn={errorSystemOf(settings).isRandomError}
    onChange={DevSettingsClass.changeErrorSystemShowRandom}
  />
);
