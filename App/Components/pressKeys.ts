import { Platform } from 'react-native';

const blankRoles = new Set(['checkbox', 'radio', 'switch', 'tab', 'menuitem', 'option']);

/** In browsers the blank presses buttons by itself; choices, tabs and menu entries need to be told. */
export const pressKeys = (role: string | undefined, onPress: (() => void) | undefined) => {
  if (Platform.OS !== 'web' || !onPress || !role || !blankRoles.has(role)) return undefined;
  return {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      if (event.key !== ' ') return;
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
      const members = [...event.currentTarget.querySelectorAll<HTMLElement>(`[role="${memberRole}"]:not([aria-disabled="true"])`)];
      const place = members.findIndex((member) => member === event.target);
      if (place < 0) return;
      event.preventDefault();
      members[(place + step + members.length) % members.length]?.focus();
    },
  };
};
