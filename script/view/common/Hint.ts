import { Button, Label, Node, ref } from '@engine';
import { Face } from '@kit';
import { HintType } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { NetNode } from '../../network/NetNode';
import { restartGame } from '../../screens/restart';
import { UIView } from '../../screens/UIView';

interface Notice {
  id: HintType;
  content: string;
  lab_1: string;
  lab_2?: string;
}

/** What the server or the connection has to tell, whatever the player is doing. */
export class Hint extends UIView {
  private text = ref(Label);
  private first = ref(Button);
  private second = ref(Button);
  cross = ref(Node);
  id?: HintType;

  onOpen(_below: UIID | 0, notice: Notice) {
    const { id, lab_1, lab_2 = '' } = notice,
      isMessage = id === HintType.Message,
      hasChoice = id === HintType.Lost;
    this.id = id;
    this.text.text = notice.content;
    this.first.node.get(Face)!.value = { text: lab_1, look: hasChoice ? 'wood' : 'jade' };
    this.second.node.get(Face)!.value = lab_2;
    this.second.node.active = hasChoice;
    // who closed it otherwise would be left in a game that is dead
    this.quickClose = this.cross.active = isMessage;
    this.first.onTap = () => (isMessage ? this.close() : void restartGame());
    this.second.onTap = () => this.reconnect();
  }
  /** what ends the game takes the place of a message, and stays */
  onOpenAgain(notice: Notice) {
    if (this.id === HintType.Message || notice.id !== HintType.Message) this.onOpen(0, notice);
  }

  private reconnect() {
    this.close();
    NetNode.GetSoket().onClosed();
  }
}
