import { Button, Component, Label, ref } from '@engine';
import { ConfigConst } from '../../config/GameConfig';
import { legal } from '../../data/login/agreements';
import { isPublicationShown, publicationText } from '../../data/login/publication';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';

/** Who publishes the game, and for whom. It looks at the configuration once, when it is first seen. */
export class UICopyrighInfo extends Component {
  private copyright = ref(Label);
  private age = ref(Button);

  start() {
    this.node.active = isPublicationShown(ConfigConst.isShowInfo === true);
    this.copyright.text = publicationText() || this.copyright.text;
    this.age.onTap = () => void this.onAgeClikc();
  }
  private async onAgeClikc() {
    const { title, text: desc } = (await legal.texts()).AGE_RATING;
    uiManager.open(UIID.UICommonRuleExplain, { title, desc });
  }
}
