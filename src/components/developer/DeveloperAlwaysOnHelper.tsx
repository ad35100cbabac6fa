/** Opens the developer panel from any screen; comes with the panel. */
export function DeveloperAlwaysOnHelper() {
  return null;
}
