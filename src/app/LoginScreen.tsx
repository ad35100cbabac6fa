import { useEffect } from 'react';
import { LoginComp } from '@/components/entry/LoginComp';
import { loadLoggedInArea } from './loadLoggedInArea';

/** The login; what lies behind it comes while the member types. */
export function LoginScreen() {
  useEffect(() => {
    loadLoggedInArea().catch(() => {});
  }, []);
  return <LoginComp />;
}
