import { NavigateToLandingOrLogin } from '@/navigation/NavigationFunctions';

let goOn: () => void = NavigateToLandingOrLogin;

/** What follows, once, when the member leaves the page of an update that they may do without. */
export function afterUpdatePage(next: () => void): void {
  goOn = next;
}

export function leaveUpdatePage(): void {
  const next = goOn;
  goOn = NavigateToLandingOrLogin;
  next();
}
