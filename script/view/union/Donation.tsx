// One kind of donation: what it takes, what it brings, and how often it is still possible today.
import { Button, clock, comp, Label, Node, ref } from '@engine';
import { Btn, Card, Face, Pic, Row, Stamp, Text } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { sociaty } from '../../data/consortia/SociatyModel';
import { player } from '../../data/player/PlayerInfoModel';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { Price, PriceTag } from '../../ui/Price';
import { secToHMS } from '../../utils/durations';

export class Donation extends ResKeeper {
  private exp = ref(Label);
  private progress = ref(Label);
  private contribute = ref(Label);
  private frequency = ref(Label);
  private cost = ref(PriceTag);
  donateBtn = ref(Button);
  private donated = ref(Node);
  /**
   * Called after a donation is answered. The owner sets it, and it is read when the request goes
   * out.
   */
  onTaken = () => {};
  /**
   * In milliseconds, on the same clock as clock.now(); 0 means no rest.
   */
  private until = 0;

  onLoad() {
    this.schedule(this.tick, 1);
  }
  /** the kind counts from 0; it rests until a moment */
  show(kind: number, done: number, until: number) {
    // The kind is the index of its row. Kind 0 takes its price from the player's level and falls
    // back to the row when that level names none.
    const row = ConfigManager.getConfig('ConsortiaDonate')![kind]!,
      { playerLevel } = player().playerInfo,
      // the first kind grows dearer with the sect
      price = kind
        ? row.cost_num
        : (ConfigHelper.getPlayerLevelConfig(playerLevel)?.consortia_donate_cost_num ?? row.cost_num);
    this.until = until;
    this.exp.text = `+${row.exp}`;
    this.progress.text = `+${row.progress}`;
    this.contribute.text = `+${row.contribute}`;
    this.cost.value = { id: row.cost_id, num: price };
    // With 3 a day and 1 done this reads 2/3.
    this.frequency.text = `次数：${row.donate_num - done}/${row.donate_num}`;
    // Button and stamp share one spot, so exactly one of them is shown.
    this.donateBtn.node.active = done < row.donate_num;
    this.donated.active = done >= row.donate_num;
    // The rest is checked at the tap, since a gray face alone does not stop it. The request counts
    // kinds from 1, hence the added one.
    this.donateBtn.onTap = () => {
      if (this.rest > 0) TipsMgr.showTips('冷却中');
      else
        sociaty()
          .onDonateConsortiaMoney(kind + 1)
          ?.answered(this.onTaken, this);
    };
    // Drawn at once; otherwise the old face could stay until the next second.
    this.tick();
  }
  private get rest() {
    // Rounded up, so 1500 ms left shows 2 seconds and the rest ends only when the moment has come.
    // Afterwards it turns negative, so compare it with > 0.
    return Math.ceil((this.until - clock.now()) / 1000);
  }
  private tick() {
    this.donateBtn.node.get(Face)!.value = {
      text: this.rest > 0 ? secToHMS(this.rest) : '捐献',
      gray: this.rest > 0,
    };
  }
}

/**
 * The name goes to the value, not to the caption, and has to match a label field of Donation.
 */
const Gain = ({ name, text }: { name: string; text: string }) => (
  <Row gap={4}>
    <Text kind="small" text={text} />
    <Text name={name} kind="value" size={20} color="#2f7d1f" />
  </Row>
);
/**
 * The names inside match the fields of Donation, which is attached to the card itself. The stamp
 * starts hidden until show decides.
 */
export const DonationCard = ({ name, title, art }: { name: string; title: string; art: string }) => (
  <Card name={name} grow={1} gap={6} align="center" pad={[14, 8, 18, 8]}>
    <Text kind="head" size={26} text={title} />
    <Pic frame={art} w={112} h={112} />
    <Gain name="exp" text="联盟经验" />
    <Gain name="progress" text="捐献进度" />
    <Gain name="contribute" text="联盟贡献" />
    <Price name="cost" size={23} />
    <node w={170} h={62}>
      <Btn name="donateBtn" text="捐献" size="small" look="red" w={164} x={0} y={0} />
      <Stamp name="donated" text="已捐满" x={0} y={0} active={false} />
    </node>
    <Text name="frequency" kind="small" />
    {comp(Donation)}
  </Card>
);
