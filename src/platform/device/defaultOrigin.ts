/** Where the backend is when no setting says so. */
export const defaultOrigin: string = 'https://api.example.com';
/** Address of an own live channel server; none on phones, which use the hosted service. */
export const liveChannelOrigin: string = '';
