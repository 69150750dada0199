import { UIID } from '../names/UIID';
import { type ScreenEntry, UICF as used } from '../screens/UICF';

/** The screen table with the screens that are still to be made. */
export const UICF: Partial<Record<UIID, ScreenEntry>> = {
  ...used,
  [UIID.UIDisciple]: { prefab: 'prefab/disciple/DiscipleUI' },
  [UIID.UIChallengeInstance]: { prefab: 'prefab/mainChallenge/ChallengeInstance' },
  [UIID.UIEstablishSociaty]: { prefab: 'prefab/sociaty/EstablishSociaty' },
  [UIID.UISociatyView]: { prefab: 'prefab/sociaty/SociatyView' },
  [UIID.UISociatySala]: { prefab: 'prefab/sociaty/SociatySala' },
  [UIID.UITransferPresident]: { prefab: 'prefab/sociaty/TransferPresident' },
  [UIID.UISociatyConstruc]: { prefab: 'prefab/sociaty/SociatyConstruction' },
  [UIID.UISociatySetting]: { prefab: 'prefab/sociaty/SociatySetting' },
  [UIID.UISociatyRename]: { prefab: 'prefab/sociaty/SociatyRename' },
  [UIID.UIAmendNotice]: { prefab: 'prefab/sociaty/AmendNotice' },
  [UIID.UISociatyShow]: { prefab: 'prefab/sociaty/SociatyShow' },
  [UIID.UIExamineApplyFor]: { prefab: 'prefab/sociaty/ExamineApplyFor' },
  [UIID.UISociatySkill]: { prefab: 'prefab/sociaty/SociatySkill' },
  [UIID.UISociatyLog]: { prefab: 'prefab/sociaty/SociatyLog' },
  [UIID.UISociatyCopyView]: { prefab: 'prefab/sociaty/SociatyCopyView' },
  [UIID.UICopyRankAward]: { prefab: 'prefab/sociaty/CopyRankAward' },
};
