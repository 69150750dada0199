// Affairs of the city: somebody waits on the map for a word of its master.
import { Button, clock, comp, Countdown, type Node } from '@engine';
import { Pic, Timer } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { AffairsConfig } from '../../config/rows';
import { basilika } from '../../data/building/BasilikaModel';
import { isOpenAt } from '../../data/player/functions';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Feature } from '../../names/enums';
import { receive } from '../../network/talk';
import { TaskGetAffairTaskInfoOkPro } from '../../proto/task';
import { ResKeeper } from '../../res/ResKeeper';
import { parseMinuteStr } from '../../utils/durations';
import { openAffair } from '../miniGames/games';

const BARGAIN = 4,
  /** affairs by whose sign the visitor himself stands */
  VISITORS = [1003, 1004, 1005],
  /** seconds until the list is asked for again: by the server's clock it may be too early */
  PATIENCE = 10;

function hear(affair: number) {
  EventMgr.raiseEvent(GameEvent.HIDE_HAND);
  openAffair(affair);
}
const Sign = ({ id, type, point }: AffairsConfig, ends: number) => {
  const [x, y] = point.split('|').map(Number);
  return (
    <Pic name={String(id)} frame={`Home/cnsj_${type}`} w={84} h={84} x={x} y={y}>
      {comp(Button, { onTap: () => hear(id) })}
      {VISITORS.includes(id) && <Pic frame={`Home/ren_${id}`} w={96} h={110} x={-55} y={-90} />}
      {ends > 0 && (
        <Pic frame="Home/cj_djs" w={106} h={36} y={61}>
          <Timer name="left" kind="light" color="#AEDE29" size={23} />
        </Pic>
      )}
    </Pic>
  ) as Node;
};

export class Affairs extends ResKeeper {
  /** epoch seconds at which others come; 0 when nobody is expected */
  private next = 0;
  private askedAt = 0;

  onLoad() {
    receive(TaskGetAffairTaskInfoOkPro, this.onGetAffairTaskInfoOk, this);
    EventMgr.addEventListener(GameEvent.PLAYER_LAVEL_UPDATE, this.onLevel, this);
    this.schedule(this.look, 1);
  }

  /** with a new level of the sect the first ones may come */
  private onLevel() {
    if (!this.next && isOpenAt(Feature.Affairs)) basilika().onGetAffairTaskInfo();
  }
  private onGetAffairTaskInfoOk({ affairIds, expireTimes, nextTimes }: TaskGetAffairTaskInfoOkPro) {
    if (!isOpenAt(Feature.Affairs)) return;
    for (const sign of [...this.node.children]) sign.destroy();
    affairIds.forEach((id, i) => {
      const row = ConfigHelper.getAffairsConfig(id);
      if (row) this.place(row, row.type === BARGAIN ? expireTimes[i]! : 0);
    });
    const coming = nextTimes.filter(time => time > 0);
    this.next = coming.length ? Math.min(...coming) : 0;
  }
  private place(row: AffairsConfig, ends: number) {
    const sign = Sign(row, ends),
      left = sign.find('left')?.get(Countdown);
    this.node.add(sign);
    if (!left) return;
    left.format = parseMinuteStr;
    left.onEnd = () => basilika().onGetAffairTaskInfo();
    left.until = ends * 1000;
  }

  private look() {
    const now = clock.now() / 1000;
    if (!this.next || now < Math.max(this.next, this.askedAt + PATIENCE)) return;
    this.askedAt = now;
    basilika().onGetAffairTaskInfo();
  }
}
