/*
 * Reads and writes the developer settings in the persisted part of the store. Each setter builds a
 * whole record from the current one and passes it to changeDevSettings, while the getters go
 * through errorSystem(), which falls back to the defaults when the record has none. Nothing is
 * cached here, so a getter sees the latest change.
 */
import { changePersisted } from '@/store/changePersisted';
import { type DeveloperSettings, defaultPersisted } from '@/store/persistedRecords';
import { store } from '@/store/store';

type ErrorSystem = DeveloperSettings['errorSystem'];

const current = () => store.getState().persisted.developerSettings;

/** A record that an older build has stored may lack it. */
function errorSystem(): ErrorSystem {
  // Partial makes the compiler admit that errorSystem may be absent, which the declared type
  // denies.
  const stored: Partial<ReturnType<typeof current>> = current();
  const { services, ...rest } =
    stored.errorSystem ?? defaultPersisted('').developerSettings.errorSystem;
  // The list is copied, so a caller never holds the array that lies in the store.
  return { ...rest, services: [...services] };
}

/**
 * Merges the changes over a complete error system: { isActive: true } alone keeps the services and
 * the slowness values.
 */
function changeErrorSystem(changes: Partial<ErrorSystem>) {
  DevSettingsClass.changeDevSettings({
    ...current(),
    errorSystem: { ...errorSystem(), ...changes },
  });
}

/** Whether this phone shows the developer helper, and how the error system is set; kept over restarts and logouts. */
export const DevSettingsClass = {
  // Takes the whole record; a field that the caller leaves out is not filled in here.
  changeDevSettings: (settings: DeveloperSettings) =>
    changePersisted({ developerSettings: settings }),

  // Writes the error system along, which completes a record that lacked it.
  changeDevHelperVisibility: (showDevMenu: boolean) =>
    DevSettingsClass.changeDevSettings({
      ...current(),
      errorSystem: errorSystem(),
      showDevMenu,
    }),
  showDevHelper: () => DevSettingsClass.changeDevHelperVisibility(true),
  hideDevHelper: () => DevSettingsClass.changeDevHelperVisibility(false),

  changeErrorSystemActivity: (isActive: boolean) => changeErrorSystem({ isActive }),
  isErrorSystemActive: () => errorSystem().isActive,
  changeErrorSystemShowRandom: (isRandomError: boolean) => changeErrorSystem({ isRandomError }),
  isRandomErrorActive: () => errorSystem().isRandomError,

  /** Adds the service, or takes it away when it is there. */
  changeErrorGivingServices(path: string) {
    const { services } = errorSystem();
    changeErrorSystem({
      services: services.includes(path)
        ? services.filter((service) => service !== path)
        : [...services, path],
    });
  },
  // Paths are compared whole, so "swipe" does not cover "swipe/left".
  isRouteInActiveErrorGivingServices: (path: string) =>
    errorSystem().services.some((service) => service === 'all' || service === path),

  setSlownessPossibility: (slownessPossibility: string | null) =>
    changeErrorSystem({ slownessPossibility }),
  getSlownessPossibility: () => errorSystem().slownessPossibility ?? '0',
  setSlownessDuration: (slownessDuration: string | null) => changeErrorSystem({ slownessDuration }),
  getSlownessDuration: () => errorSystem().slownessDuration ?? '0',
};
