/*
 * Holds the entry point to the backend services and changes their configuration. The configuration
 * lives in the platform's store, not in the instance: each changer reads the current one, replaces
 * a single value and dispatches the whole again.
 */
import {
  dispatchToStore,
  GenerateUserAgent,
  GetBaseUrl,
  GetProjectConfig,
  QuillhavenAPIDefaultConfig,
  type QuillhavenConfig,
  setProjectSettings,
} from './platformConfig';
import { registry } from './services/registry';

/** The platform through which the app reaches its backend; the app makes one. */
export class QuillhavenAPI {
  readonly state = { getUserAgent: GenerateUserAgent, getBaseUrl: GetBaseUrl };
  readonly api = registry;

  constructor(config: Partial<QuillhavenConfig>) {
    this.changeConfig(config);
  }

  /** A group that is missing takes its defaults. */
  changeConfig(config: Partial<QuillhavenConfig>) {
    // The merge is one level deep: a group that is given replaces the default group whole, so it
    // has to be complete.
    dispatchToStore(setProjectSettings({ ...QuillhavenAPIDefaultConfig, ...config }));
  }

  changeAccessToken(token: string) {
    this.changeConfigUser('authorizationToken', token);
  }

  readonly changeConfigProject = this.changerOf('project');
  readonly changeConfigApi = this.changerOf('api');
  readonly changeConfigDevice = this.changerOf('device');
  readonly changeConfigUser = this.changerOf('user');
  readonly changeConfigFunctions = this.changerOf('functions');

  private changerOf<Group extends keyof QuillhavenConfig>(group: Group) {
    return <Key extends keyof QuillhavenConfig[Group]>(
      key: Key,
      value: QuillhavenConfig[Group][Key],
    ) => {
      // Read at the time of the call, so consecutive changes build on each other. The other groups
      // must be passed along, since `changeConfig` would reset them to their defaults.
      const config = GetProjectConfig();
      this.changeConfig({ ...config, [group]: { ...config[group], [key]: value } });
    };
  }
}
