export { AppWithHeadless as Root } from './app/AppWithHeadless';
