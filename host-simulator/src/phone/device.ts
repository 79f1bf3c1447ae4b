export const OS = new URLSearchParams(location.search).get('os') ?? 'android';
export const isIos = OS === 'ios';

/** What the status bar and the home bar cover of the window. */
export const insets = { top: isIos ? 47 : 36, right: 0, bottom: isIos ? 34 : 24, left: 0 };

/** The size of type that the customer chose in the phone's settings: "?fontScale=1.3". */
export const fontScale = Number(new URLSearchParams(location.search).get('fontScale')) || 1;
