/** A banner that slides over whatever is on screen. */
export type InAppNotification = {
  /** "" shows the app's icon. */
  image: string;
  textTop: string;
  textBottom: string;
  /** Opens what the banner is about. */
  clickPath: () => void;
  notificationType: 'message' | 'wink' | 'favorite' | 'visit' | 'like' | 'forced';
};
