/*
 * Fills one cell of the sign-in list from a day's row and state, and handles the tap on it.
 * Whether the kind of sign-in is bought is read from the model at each filling, and decides with
 * the state whether the day can be claimed.
 */
import { Label, Node, ref } from '@engine';
import { Tagged } from '@kit';
import { signInActivity, SignState, type SignDay } from '../../data/activity/SignInActivityModel';
import { getRewards } from '../../data/bag/goods';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { GridItem } from '../../ui/widgets';

/** The reward of one day. */
export class item_SignIn extends ResKeeper {
  private day = ref(Label);
  private grid = ref(GridItem);
  private lab_VIP = ref(Tagged);
  /** over a day that is done */
  private node_zhezhao = ref(Node);
  private anim = ref(Node);

  set data({ config, state }: SignDay) {
    const { type, day, item_id, item_num, vip_level } = config,
      isBought = signInActivity().isBought(type),
      isReady = state === SignState.Open && isBought;
    this.day.text = `第${day}天`;
    this.grid.isShowRedDout = isReady;
    // A locked day gets null in place of a handler, so `click_SignIn` is never reached for it.
    this.grid.isFunction =
      state === SignState.Locked ? null : () => this.click_SignIn({ config, state }, isBought);
    this.grid.data = getRewards(item_id, item_num)[0];
    this.lab_VIP.node.active = vip_level > 0;
    this.lab_VIP.value = `V${vip_level}双倍`;
    this.node_zhezhao.active = state === SignState.Finished;
    this.anim.active = isReady;
  }
  private click_SignIn({ config, state }: SignDay, isBought: boolean) {
    // The state comes first: a finished day says that it is signed even where the kind is not
    // bought.
    if (state === SignState.Finished) TipsMgr.showTips('已签到');
    else if (!isBought) TipsMgr.showTips('未购买');
    else signInActivity().GetSignInAward(config.type, config.day);
  }
}
