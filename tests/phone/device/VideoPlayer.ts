import { Platform } from 'react-native';

type Events = Record<string, (details: object) => void>;

/** The native player of expo-video: it loads any address as a minute of video, and its clock stands still. */
export class VideoPlayer extends globalThis.expo.SharedObject<Events> {
  playing = false;
  status = 'loading';
  currentTime = 0;
  duration = 60;
  availableSubtitleTracks = [];
  private rate = 1;

  constructor() {
    super();
    setTimeout(() => {
      this.status = 'readyToPlay';
      this.emit('sourceLoad', { duration: this.duration, availableSubtitleTracks: [] });
      this.emit('statusChange', { status: this.status });
    });
  }

  get playbackRate() {
    return this.rate;
  }
  set playbackRate(rate) {
    this.rate = rate;
    // On iOS the rate goes straight to AVPlayer, for which any rate but 0 means "play".
    if (Platform.OS === 'ios') this.play();
  }

  play() {
    this.setPlaying(true);
  }
  pause() {
    this.setPlaying(false);
  }
  override release() {}

  private setPlaying(isPlaying: boolean) {
    if (isPlaying === this.playing) return;
    this.playing = isPlaying;
    this.emit('playingChange', { isPlaying });
  }
}
