import {
  NavigateBack,
  NavigateToHome,
  NavigateToProfileEdit,
} from '@/navigation/NavigationFunctions';

/** Leads back to where the report was opened from, whatever lies behind it by now. */
export function leaveReport(fromWhere: unknown): void {
  if (fromWhere === 'profileEdit') NavigateToProfileEdit();
  else if (fromWhere === 'home') NavigateToHome();
  else NavigateBack();
}
