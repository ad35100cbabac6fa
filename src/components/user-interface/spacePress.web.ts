import type * as phone from './spacePress';

/** Buttons answer the space bar by themselves; switches, radio buttons and check boxes have to be told. */
export const spacePress: typeof phone.spacePress = (role, press) =>
  role === undefined || role === 'button' || role === 'link'
    ? {}
    : {
        onKeyDownCapture: (event: KeyboardEvent) => {
          if (event.key !== ' ' || event.repeat || event.target !== event.currentTarget) return;
          event.preventDefault();
          press();
        },
      };
