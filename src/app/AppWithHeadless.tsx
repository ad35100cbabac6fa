import { App } from './App';

/** The system may start the app for work in the background: nothing is drawn then. */
export function AppWithHeadless({ isHeadless = false }: { isHeadless?: boolean }) {
  return isHeadless ? null : <App />;
}
