export interface FullscreenOptions {
  /** False while another screen lies over the video: that one must not be turned. */
  isActive?: boolean;
  /** The screen waits for a turn, however the device is held at first. */
  beginsUpright?: boolean;
}
