const activities: Record<string, string> = { online: 'online', recently_online: 'recentlyOnline' };

/** What `IconActivity` draws for the server's word; nothing for somebody who has been away for a while. */
export const activityOf = (onlineStatus: string): string | undefined => activities[onlineStatus];
