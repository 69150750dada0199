/*
 * Lists the buildings with offices under two tabs and can fill the offices of a tab at once.
 * onOpen keeps the building the player came from, picks its tab and draws the list; later changes
 * of buildings or disciples draw it again through showList. That method reads the tab from tgTab,
 * so the tab has to be right before it is called. Red dots are worked out anew with each list, for
 * both tabs and not just the open one.
 */
import { Button, List, Node, ref } from '@engine';
import { TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { buildings } from '../../data/building/BuildingModel';
import { needsOfficial } from '../../data/building/offices';
import { disciples } from '../../data/disciple/DiscipleModel';
import { guides } from '../../data/guide/GuideModel';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Feature, GuideBtnEnums, RuleExplain } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { addRedPoint } from '../../ui/redPoints';
import { AppointItem } from './AppointItem';
import { GeneralsAppointItem } from './GeneralsAppointItem';

/** the tabs, in their order */
const CITY = 0,
  FIEFS = 1,
  tabOf = (building: number) => (building > 100 ? CITY : FIEFS);

/** All offices of the city, or of the fiefs. */
export class GeneralsAppointView extends UIView {
  rules = RuleExplain.AppoinExplain;
  private tgTab = ref(TabGroup);
  private appointList = ref(List);
  private appointBtn = ref(Button);
  private architectureId = 0;
  private ids: number[] = [];

  init() {
    this.tgTab.onChange = tab => this.onSelTab(tab);
    this.appointList.onCell = (row, index) => this.onListRender(row, index);
    this.appointBtn.onTap = () => this.onCilckAppoint();
  }
  onOpen(below: UIID | 0, args?: { architectureId: number }) {
    if (!args) return;
    // Set before the tab and the list, because showList puts this building first.
    this.architectureId = args.architectureId;
    this.tgTab.value = tabOf(args.architectureId);
    this.showList();
    EventMgr.addEventListener(GameEvent.BUILDING_INFO_UPDATE, this.showList, this);
    // who is free is known a little later
    EventMgr.addEventListener(GameEvent.EMPLOY_DATA_UPDATE, this.showList, this);
  }

  private onSelTab(tab: number) {
    const { point_id } = ConfigHelper.getFunctionConfig(Feature.Governors)!;
    // The fiefs open once the player's pointId has reached point_id; being equal is enough. Below
    // that the tab goes back to the city, and the list drawn afterwards is the city's, since
    // showList reads tgTab and not the tab that was tapped.
    if (tab === FIEFS && player().playerInfo.pointId < point_id) {
      this.tgTab.value = CITY;
      TipsMgr.showTips(`主线通关${ConfigHelper.getPointsConfig(point_id)?.name}后开启`);
    }
    this.showList();
  }
  /** the building from which the player comes stands first */
  private showList() {
    // The own building is left out of the search and put in front, so it can't appear twice. It
    // skips the tests for weiren and for being built, but not the filter below: under the other
    // tab it is missing.
    const { architectureId: own } = this,
      hasOffices = ConfigManager.getConfig('BuildingConfig')!.filter(
        ({ id, weiren }) => weiren > 0 && id !== own && buildings().hasBuilt(id),
      ),
      ids = [own, ...hasOffices.map(({ id }) => id)];
    // Building 101 belongs to the city and 100 to the fiefs. Those without a record or with an
    // enter_level of 0 are dropped.
    this.ids = ids.filter(
      id =>
        tabOf(id) === this.tgTab.value && buildings().getBuildingVo(id)?.DasicsData.buidingConfig.enter_level,
    );
    this.appointList.count = this.ids.length;
    this.redRotRefresh();
  }
  private onListRender(row: Node, index: number) {
    row.get(AppointItem)!.data = this.ids[index]!;
    // Only the first row gives its plus button to the guide, after its data is set.
    if (!index) guides().rgMainBtn(GuideBtnEnums.workshopFirst, row.below(GeneralsAppointItem)?.plusBtn);
  }
  private redRotRefresh() {
    // One tab number for each building that needs an official, so a tab may occur several times.
    // The button gets its dot if there is at least one, whichever tab is open.
    const dots = ConfigManager.getConfig('BuildingConfig')!
      .filter(({ id }) => needsOfficial(id))
      .map(({ id }) => tabOf(id));
    this.tgTab.dots = dots;
    addRedPoint(this.appointBtn.node, dots.length > 0);
  }

  private onCilckAppoint() {
    // Without a disciple to appoint no request is sent. The request counts tabs from 1: the city
    // is 1 and the fiefs are 2.
    if (disciples().getIsBattleGenerals())
      buildings()
        .onAutoUpdateBuildingEmployee(this.tgTab.value + 1, this.architectureId)
        ?.answered(() => TipsMgr.showTips('一键委任成功!'), this);
    else TipsMgr.showTips('无空闲武将，请主公前点将台招募');
  }
}
