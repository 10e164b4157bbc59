import { type CSSProperties, useRef } from 'react';

import type { SliderProps } from './types';

// The phones' package has a browser form too, but neither keys nor screen readers can move it.

const KEY_STEP = 5;
const KEY_DIRECTIONS: Record<string, number | undefined> = { ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 };

const THUMB = 'appearance: none; width: 14px; height: 14px; border: 0; border-radius: 50%; background: currentColor;';
/**
 * Of a double press on what opens a film, the stack of screens drops the second one, but only as a click. A slider moves before
 * that, so a new one takes no presses for as long as a double press may last.
 */
const LOOK = `
.slider { appearance: none; flex: 1; min-width: 0; height: 44px; margin: 0; direction: ltr; touch-action: none; }
.slider:enabled { cursor: pointer; animation: slider-waits 0.5s; }
@keyframes slider-waits { from, to { pointer-events: none; } }
.slider::-webkit-slider-thumb { ${THUMB} }
.slider::-moz-range-thumb { ${THUMB} }`;

export const Slider = ({ value, maximum, isDisabled = false, color, trackColor, ...props }: SliderProps) => {
  const isHeld = useRef(false);
  const share = maximum ? value / maximum : 0;
  const thumb = `calc(7px + (100% - 14px) * ${share})`;
  const style: CSSProperties = {
    color,
    background: `linear-gradient(to right, ${color} ${thumb}, ${trackColor} ${thumb}) center / 100% 4px no-repeat`,
  };
  const release = ({ currentTarget }: { currentTarget: HTMLInputElement }) => {
    if (!isHeld.current) return;
    isHeld.current = false;
    props.onSlidingComplete(currentTarget.valueAsNumber);
  };

  return (
    <>
      <style href="slider" precedence="default">
        {LOOK}
      </style>
      <input
        type="range"
        className="slider"
        style={style}
        max={maximum || 1}
        step="any"
        value={value}
        disabled={isDisabled}
        data-testid={props.testID}
        aria-label={props.accessibilityLabel}
        aria-valuetext={props.spokenValue}
        onPointerDown={() => {
          if (isDisabled) return;
          isHeld.current = true;
          props.onSlidingStart();
        }}
        onPointerUp={release}
        onPointerCancel={release}
        onChange={({ currentTarget }) =>
          (isHeld.current ? props.onSlide : props.onSlidingComplete)(currentTarget.valueAsNumber)
        }
        onKeyDown={(event) => {
          const direction = KEY_DIRECTIONS[event.key];
          if (!direction) return;
          event.preventDefault();
          props.onSlidingComplete(Math.max(0, Math.min(maximum, value + direction * KEY_STEP)));
        }}
      />
    </>
  );
};
