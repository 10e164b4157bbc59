type Events = Record<string, (details: object) => void>;

/** The native player of expo-video: it loads any address as a minute of video, and its clock stands still. */
export class VideoPlayer extends globalThis.expo.SharedObject<Events> {
  playing = false;
  status = 'loading';
  currentTime = 0;
  duration = 60;

  constructor() {
    super();
    setTimeout(() => {
      this.emit('sourceLoad', { duration: this.duration });
      this.setStatus('readyToPlay');
    });
  }

  setStatus(status: string) {
    this.status = status;
    this.emit('statusChange', { status });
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
