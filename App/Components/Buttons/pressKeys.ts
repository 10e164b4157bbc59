import { Platform } from 'react-native';

/** The keys that browsers leave to us; buttons and the enter key elsewhere work by themselves. */
const keysByRole: Readonly<Record<string, string | undefined>> = {
  checkbox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
  menuitem: ' ',
  option: ' ',
  link: 'Enter',
};

export const pressKeys = (role: string | undefined, onPress: (() => void) | undefined) => {
  const key = role && keysByRole[role];
  if (Platform.OS !== 'web' || !onPress || !key) return undefined;
  return {
    tabIndex: 0 as const,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      if (event.key !== key) return;
      event.preventDefault();
      onPress();
    },
  };
};

interface ArrowEvent {
  key: string;
  target: EventTarget;
  currentTarget: EventTarget;
  preventDefault: () => void;
}

const steps: Readonly<Record<string, number | undefined>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** In browsers the arrow keys move between the members of a group: its tabs, radio buttons or options. */
export const arrowKeys = (memberRole: string) => {
  if (Platform.OS !== 'web') return undefined;
  return {
    onKeyDown: (event: ArrowEvent) => {
      const step = steps[event.key];
      if (!step || !(event.currentTarget instanceof HTMLElement)) return;
      const members = [
        ...event.currentTarget.querySelectorAll<HTMLElement>(`[role="${memberRole}"]:not([aria-disabled="true"])`),
      ];
      const place = members.findIndex((member) => member === event.target);
      if (place < 0) return;
      event.preventDefault();
      members[(place + step + members.length) % members.length]?.focus();
    },
  };
};
