import type { ReactNode } from 'react';

/** A browser has all of it without being asked. */
export const RootProviders = ({ children }: { children: ReactNode }) => <>{children}</>;
