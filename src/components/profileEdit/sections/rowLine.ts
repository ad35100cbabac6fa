import { Colors } from '@/components/user-interface/Colors';

/** Divides a row from the one above. */
export const rowLine = { borderTopWidth: 1, borderTopColor: Colors.GreyStroke };
