import { Label, ref, RichText, Toggle } from '@engine';
import type { UIID } from '../../names/UIID';
import { Question } from './Question';

interface Warning {
  topTip?: string;
  mainString: string;
  extraString?: string;
  btnCancelString?: string;
  btnConformString?: string;
  /** what the player confirms */
  callback1: () => void;
  /** the question need not be asked again; without it there is no box to say so */
  callback2?: () => void;
}

/** A warning before something that can't be undone. */
export class CommonWarningTip extends Question {
  private screenTitle = ref(Label);
  private extra = ref(RichText);
  private quiet = ref(Toggle);

  onOpen(_below: UIID | 0, warning: Warning) {
    const { callback1, callback2, extraString = '' } = warning;
    this.screenTitle.text = warning.topTip || '提示';
    this.extra.text = extraString;
    this.extra.node.active = !!extraString;
    this.quiet.checked = false;
    this.quiet.node.active = !!callback2;
    this.label(warning.btnConformString || '确认', warning.btnCancelString || '取消');
    this.pose(warning.mainString, () => {
      if (this.quiet.checked) callback2?.();
      callback1();
    });
  }
}
