import { G_Audio } from '../../../res/G_Audio';

/** of the music, while nobody speaks */
const USUAL = 0.2;

/** What a disciple says: his lines in turn, one at a time, while the music is silent. */
export class Voice {
  private lines: string[] = [];
  private next = 0;
  /** the line that is heard just now */
  private spoken?: object;

  /** begins with the first line of somebody */
  reset(lines = '') {
    if (this.spoken) G_Audio.audio.setPause();
    this.lines = lines.split('|').filter(Boolean);
    this.next = 0;
    this.fallSilent();
  }
  say() {
    const { audio } = G_Audio,
      line = this.lines[this.next % this.lines.length];
    // with effects off nothing would be heard
    if (this.spoken || !line || audio.getEffect()) return;
    this.next++;
    const spoken = (this.spoken = {});
    audio.setMusicVolume(0);
    audio.playEffect('mainHero/' + line, () => {
      if (this.spoken === spoken) this.fallSilent();
    });
  }
  private fallSilent() {
    this.spoken = undefined;
    G_Audio.audio.setMusicVolume(USUAL);
  }
}
