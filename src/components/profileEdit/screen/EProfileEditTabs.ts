/**
 * Names the two tabs of the screen, edit and feed.
 */
export enum EProfileEditTabs {
  edit = 'Edit',
  feed = 'Feed',
}
