import { type ReactNode, useEffect } from 'react';
import { useStore } from '@/store/store';

const languageCodes: Record<string, string> = { english: 'en', german: 'de' };

/** A browser has all of it without being asked, but for the language that its screen readers speak. */
export function RootProviders({ children }: { children: ReactNode }) {
  const language = useStore(({ session }) => session.user_state.language);
  useEffect(() => {
    document.documentElement.lang = languageCodes[language] ?? 'tr';
  }, [language]);
  return <>{children}</>;
}
