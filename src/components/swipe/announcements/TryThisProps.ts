/** What both announcements take. */
export type TryThisProps = {
  /** The member has got a credit of it; otherwise it is presented as new. */
  isGift?: boolean;
  onClose?: () => void;
};
