import { createElement, type ElementType } from 'react';

/** Gives a text control another default, as default properties did before React 19. */
function withoutFontScaling<Control extends ElementType>(control: Control): Control {
  const unscaled = (props: object) =>
    createElement(control as ElementType, { allowFontScaling: false, ...props });
  return Object.assign(unscaled, control) as unknown as Control;
}

/**
 * The system's font size doesn't scale the app's texts. React Native hands its parts out through getters,
 * so what stands here before the first screen is loaded holds for all of them.
 */
export function fixFontSize(): void {
  const parts = require('react-native') as Record<'Text' | 'TextInput', ElementType>;
  for (const name of ['Text', 'TextInput'] as const) {
    Object.defineProperty(parts, name, { value: withoutFontScaling(parts[name]) });
  }
}
