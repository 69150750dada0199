// Another player's head, in lists, chats and fights.
import { Button, comp, Label, type Node, ref, Sprite } from '@engine';
import { Pic, ready, split, Text, type Place } from '@kit';
import { ConfigHelper } from '../config/ConfigHelper';
import type { PlayerInfoVo } from '../data/player/PlayerInfoVo';
import type { RankList } from '../data/rank/RankModel';
import { AppConst } from '../names/AppConst';
import { vipFrame } from '../names/looks';
import { UIID } from '../names/UIID';
import { ResKeeper } from '../res/ResKeeper';
import { leadTo } from '../screens/ways';

/** who has a lower id is made up by the game, and has nothing more to tell */
const FIRST_PLAYER = 100_000,
  NOBODY = 'null_icon',
  /** around a head that wears no frame */
  PLAIN = 'ring:0';

/** Shows a player's portrait, his frame and his VIP level. A tap tells more about him. */
export class playerAvatar extends ResKeeper {
  private headPortrait = ref(Sprite);
  private vipBox = ref(Sprite);
  private box = ref(Sprite);
  private vip = ref(Label);
  private _playData?: PlayerInfoVo;
  private metOn?: RankList;

  onLoad() {
    this.node.get(Button)!.onTap = () => this.onCilck();
    if (!this._playData) this.data = {};
  }

  /** Without a player the place is empty. A ranking says which it is, as it tells of leaders and of other servers. */
  set data({ playData, metOn }: { playData?: PlayerInfoVo; metOn?: RankList }) {
    this._playData = playData;
    this.metOn = metOn;
    const { headId = 0, headFrameId = 0, vipLevel = 0 } = playData ?? {},
      lookOf = (id: number) => ConfigHelper.getDecorationConfig(id)?.image,
      ring = vipFrame(vipLevel),
      frame = lookOf(headFrameId);
    this.setSprite(AppConst.headIcon + (lookOf(headId) ?? NOBODY), this.headPortrait);
    if (ring) this.setCommonSprite(this.vipBox, ring, 'Pay', 'vipPay/');
    this.box.node.active = !!playData;
    if (frame) this.setSprite(AppConst.headFrameIcon + frame, this.box);
    else this.box.frame = PLAIN;
    this.vip.text = `V${vipLevel}`;
    this.vip.node.parent!.active = vipLevel > 0;
  }
  set value(playData: PlayerInfoVo | undefined) {
    this.data = { playData };
  }

  onCilck() {
    const data = this._playData;
    if (data && data.id >= FIRST_PLAYER) leadTo(UIID.UIRoleDetails, { data, metOn: this.metOn });
  }
  /** whether a tap tells more */
  onStopCilck(enabled: boolean) {
    this.node.get(Button)!.enabled = enabled;
  }
}

/** `ref(playerAvatar)` */
export function PlayerHead(props: Place & { size?: number }): Node {
  const [place, { size = 92 }] = split(props);
  return ready(
    <Pic name="(player)" w={size} h={size} {...place}>
      {comp(Button)}
      <Pic name="headPortrait" w={size * 0.96} h={size * 0.96} />
      <Pic name="box" frame={PLAIN} w={size * 1.24} h={size * 1.24} />
      <Pic name="vipBox" frame="Pay/vipPay/vip_tx" w={size * 1.06} h={size * 1.06} />
      <Pic frame="pill" w={Math.max(40, size * 0.46)} h={25} bottom={-6}>
        <Text name="vip" kind="number" size={18} color="gold" />
      </Pic>
      {comp(playerAvatar)}
    </Pic>,
    playerAvatar,
  );
}
