import { Platform } from 'react-native';

import { Locales } from 'App/Platform/Locales';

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

/**
 * In browsers the arrow keys move between the members of a group: its tabs, radio buttons or options. With `columns` the
 * group is a table, and up and down lead to the next row.
 */
export const arrowKeys = (memberRole: string, columns = 1) => {
  if (Platform.OS !== 'web') return undefined;
  const toTheRight = Locales.isRightToLeft() ? -1 : 1;
  const steps: Readonly<Record<string, number | undefined>> = {
    ArrowRight: toTheRight,
    ArrowLeft: -toTheRight,
    ArrowDown: columns,
    ArrowUp: -columns,
  };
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
      const next = place + step;
      members[columns === 1 ? (next + members.length) % members.length : next]?.focus();
    },
  };
};
