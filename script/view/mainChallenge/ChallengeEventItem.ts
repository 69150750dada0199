/*
 * Fills one row of the kept adventures: the data setter looks up the challenge and its story and
 * writes icon, kind, name and time. A tap opens the adventure with isManual set, so that its
 * answer settles the kept event instead of moving the march along.
 */
import { Button, Label, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { PointChallengeType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { secToYMD } from '../../utils/moments';

/**
 * Errands have no entry here; the setter's fallback names them, as it does any other type.
 */
const KINDS: Partial<Record<PointChallengeType, string>> = {
  [PointChallengeType.TreasureBox]: '宝箱事件',
  [PointChallengeType.Choice]: '抉择事件',
};
interface KeptEvent {
  challengeId: number;
  /** epoch seconds */
  eventTime: number;
  idx: number;
}

/** An adventure that was kept for later. */
export class ChallengeEventItem extends ResKeeper {
  private icon = ref(Sprite);
  private kind = ref(Label);
  private story = ref(Label);
  private since = ref(Label);
  private dispose = ref(Button);

  set data({ challengeId, eventTime }: KeptEvent) {
    const challenge = ConfigHelper.getPointChallengeConfig(challengeId);
    this.dispose.onTap = () => uiManager.open(UIID.UIChallengeAdventure, { challengeId, isManual: true });
    if (!challenge) {
      console.log(`there is no challenge ${challengeId}`);
      return;
    }
    this.setCommonSprite(this.icon, `event_${challenge.type}`, 'MainChallenge');
    this.kind.text = KINDS[challenge.type as PointChallengeType] ?? '委任事件';
    // A missing story gives an empty name, so the row doesn't go on showing the one it had before.
    this.story.text = ConfigHelper.getChapterEventConfig(challenge.eventId)?.eventname ?? '';
    this.since.text = `创建时间: ${secToYMD(eventTime)}`;
  }
}
