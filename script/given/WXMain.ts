import { Component } from '@engine';
import { loadScripts } from '../host/sdk/miniGame';

/** The first scene inside a mini-game host, whose scripts are in a package of their own: the game starts after it. */
export class WXMain extends Component {
  async onLoad() {
    await loadScripts();
    const { AppMain } = await import('../AppMain');
    this.node.use(new AppMain());
  }
}
