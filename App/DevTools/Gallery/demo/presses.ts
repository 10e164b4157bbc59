import { SystemAlert } from 'App/Platform/SystemAlert';

let isSilent = false;

/** On a sheet of many stories nobody has pressed anything, so nothing is answered. */
export const silenceAlerts = (silent: boolean) => {
  isSilent = silent;
};

export const showAlert = (title: string) => {
  if (!isSilent) SystemAlert.show({ title, buttons: [{ text: 'OK' }] });
};

export const onPress = (data?: unknown) => showAlert(JSON.stringify({ tag: 'click', data }));
export const onPressClick = () => showAlert('click');
export const onCustomActionPress = (_actionId: string) => showAlert('click 1');
export const onPressRating = (count: number) => showAlert(String(count));
export const onPressRatingWrapper = (_count: number, close: () => void) => close();
export const doNothing = () => undefined;
