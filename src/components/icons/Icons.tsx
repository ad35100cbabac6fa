/** The main icon family, one module for the screens. */
export * from './controlIcons';
export * from './conversationIcons';
export * from './feedIcons';
export * from './menuIcons';
export * from './profileIcons';
export * from './settingsIcons';
export * from './swipeIcons';
