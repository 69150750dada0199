/*
 * Shows user agreement and privacy policy on two tabs and hands the player's answer to the caller.
 * onOpen chooses the page, binds both buttons to the callback and starts fill, which waits for the
 * game's own texts only if one of the two was not passed in. write then adds each text line by
 * line on a timer.
 */
import { Button, Label, ref, ScrollView } from '@engine';
import { TabGroup, Text } from '@kit';
import { legal } from '../../data/login/agreements';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

/**
 * The order must be that of the tabs: one index serves tab, page and title.
 */
const PAGES = ['user', 'policy'] as const,
  TITLES = ['用户协议', '隐私政策'];
export type AgreementPage = (typeof PAGES)[number];

/** seconds from one line to the next: all at once they would hold up the frame */
const SPACING = 0.01,
  HEADING = /^([一二三四五六七八九十]+、|重要提示)/;

interface Question {
  /**
   * Comes from the two buttons alone; a window closed in another way gives no answer.
   */
  callBack(answer: 'ok' | 'no'): void;
  /** user agreement and privacy policy of the channel; empty for those of the game itself */
  content1?: string;
  content2?: string;
  page?: AgreementPage;
}

/** What a player agrees to, or not. */
export class UserNotice extends UIView {
  private tabs = ref(TabGroup);
  private screenTitle = ref(Label);
  private userAgreementNode = ref(ScrollView);
  private privacyNode = ref(ScrollView);
  private ok = ref(Button);
  private no = ref(Button);

  onOpen(below: UIID | 0, { callBack, content1, content2, page = 'user' }: Question) {
    this.tabs.value = PAGES.indexOf(page);
    this.tabs.onChange = index => this.changeContent(PAGES[index]!);
    this.changeContent(page);
    for (const answer of ['ok', 'no'] as const)
      this[answer].onTap = () => {
        callBack(answer);
        this.close();
      };
    void this.fill(content1, content2);
  }
  private changeContent(page: AgreementPage) {
    this.screenTitle.text = TITLES[PAGES.indexOf(page)]!;
  }

  private async fill(agreement?: string, policy?: string) {
    // An empty text counts as missing. Own texts are left out only when both are given, so the two
    // assertions below hold.
    const own = agreement && policy ? undefined : await legal.texts();
    this.write(this.userAgreementNode, agreement || own!.USER_AGREEMENT);
    this.write(this.privacyNode, policy || own!.PRIVACY_POLICY);
  }
  private write({ content }: ScrollView, text: string) {
    const lines = text.split('\n');
    const next = () => {
      const line = lines.shift();
      // Only the emptied array ends the timer. An empty line is kept as a gap: "一\n\n二" gives
      // three texts, and the fourth call stops.
      if (line === undefined) return this.unschedule(next);
      content.add(Text({ text: line, size: 21, leading: 1.5, wrap: true, bold: HEADING.test(line) }));
    };
    this.schedule(next, SPACING);
  }
}
