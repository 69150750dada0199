import { Component, ref, RichText, storage, Toggle } from '@engine';
import { loginSDK } from '../../config/LoginSDK';
import { fetchAgreements } from '../../data/login/agreements';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import type { AgreementPage } from './UserNotice';

const AGREED = 'userAgreement';

/** The box to tick before a server is entered, with links to what the player agrees to. */
export class AgreementBox extends Component {
  private tg = ref(Toggle);
  private links = ref(RichText);
  private texts = ['', ''];

  onLoad() {
    this.links.onLink = page => this.open(page as AgreementPage);
  }
  get isAgreed() {
    return this.tg.checked;
  }
  /** for the account that has logged in */
  async prepare() {
    this.tg.checked = storage.get(AGREED) === 'true';
    if (!this.texts.includes('')) return;
    const fetched = await fetchAgreements(loginSDK.channel);
    this.texts = this.texts.map((text, place) => text || fetched[place]!);
  }
  remember() {
    storage.set(AGREED, 'true');
  }
  open(page: AgreementPage = 'user') {
    const [content1, content2] = this.texts,
      callBack = (answer: string) => (this.tg.checked = answer === 'ok');
    uiManager.open(UIID.UIUserNotice, { callBack, content1, content2, page });
  }
}
