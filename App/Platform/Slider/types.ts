/** Runs from 0 to `maximum`, and fills its row. */
export interface SliderProps {
  value: number;
  maximum: number;
  isDisabled?: boolean;
  /** Of the thumb and the way behind it. */
  color: string;
  /** Of the way ahead. */
  trackColor: string;
  testID?: string;
  accessibilityLabel: string;
  spokenValue: string;
  onSlidingStart: () => void;
  /** While a finger moves it. */
  onSlide: (value: number) => void;
  /** Keys and screen readers move it without a start. */
  onSlidingComplete: (value: number) => void;
}
