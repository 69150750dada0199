import { events, timers } from '@engine';
import { loginSDK } from '../config/LoginSDK';
import { AppConst } from '../names/AppConst';
import type { NetScreens } from './NetMgr';
import type { NetNode } from './NetNode';

/** seconds before the first round, and how many each further one waits longer */
const FIRST_WAIT = 3,
  LONGER = 2;

/** Restores a lost connection in rounds that come further and further apart; when all have failed, the player is asked. */
export class Reconnection {
  private isRunning = false;
  roundsLeft = AppConst.autoReconnect;

  constructor(
    private readonly screens: NetScreens,
    private readonly node: NetNode,
  ) {
    events.on('foreground', this.onForeground, this);
  }

  /** a socket has ended, be it the one that worked or that of a round */
  onLost() {
    if (!loginSDK.isLogin) return;
    if (!this.node.isRestorable || (this.isRunning && !this.roundsLeft)) return this.fail();
    if (this.isRunning) return;
    this.isRunning = true;
    this.screens.reconnectTips(true);
    this.waitForRound();
  }
  onRestored() {
    this.stop();
    this.screens.reconnectTips(false);
  }
  stop() {
    timers.unschedule(this.round);
    this.isRunning = false;
    this.roundsLeft = AppConst.autoReconnect;
  }

  private waitForRound() {
    timers.once(this.round, FIRST_WAIT + LONGER * (AppConst.autoReconnect - this.roundsLeft));
  }
  private round = () => {
    if (!this.node.isRestorable || !this.roundsLeft) return this.fail();
    this.roundsLeft--;
    this.waitForRound();
    this.node.restore();
  };
  private fail() {
    // also the socket of the last round: what becomes of it must not begin anything new
    this.node.close();
    this.screens.reconnectionFailure();
  }
  /** A player who comes back when the last round has begun begins anew. */
  private onForeground() {
    console.debug('重新返回游戏');
    if (this.isRunning && !this.roundsLeft && this.node.isRestorable) events.emit('logout');
  }
}
