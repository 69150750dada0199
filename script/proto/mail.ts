import { AbstractData, ItemData, question, request } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, BYTES, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './mail';

export class MailGetMailListPro extends question<MailGetMailListOkPro>() {}
/** Attachments are joined by "|". */
export class MailGetMailListOkPro extends AbstractData.of({
  mailId: INTS,
  mailType: INTS,
  mailTitle: STRINGS,
  mailContent: STRINGS,
  sendTime: STRINGS,
  showItemIds: STRINGS,
  showItemNums: STRINGS,
  isRead: BOOLEANS,
  isAttach: BOOLEANS,
  isReceive: BOOLEANS,
  senderId: INTS,
  senderName: STRINGS,
}) {}
export class MailReadMailPro extends request<MailReadMailOkPro>().of({ mailId: INT }) {}
export class MailReadMailOkPro extends AbstractData {}
export class MailSendMailToGMPro extends request<MailSendMailToGMOkPro>().of({ sendId: INT, receivedId: INT, mailType: INT, content: STRING }) {}
export class MailSendMailToGMOkPro extends AbstractData {}
/** mailId 0 deletes all */
export class MailDeleteMailPro extends request<MailDeleteMailOkPro>().of({ mailId: INT }) {}
export class MailDeleteMailOkPro extends AbstractData {}
/** mailId 0 takes the attachments of all */
export class MailReceiveMailItemPro extends request<MailReceiveMailItemOkPro>().of({ mailId: INT }) {}
export class MailReceiveMailItemOkPro extends ItemData.of({ mailId: INTS }) {}
export class MailSendConsortiaMailPro extends request<MailSendConsortiaMailOkPro>().of({ title: STRING, content: STRING }) {}
export class MailSendConsortiaMailOkPro extends AbstractData {}

// The server knows no ids for these: they never travel.
export class MailGetReportListPro extends question<MailGetReportListOkPro>().of({ isTeach: BOOLEAN, showType: BYTE, reportType: BYTE, page: INT }) {}
export class MailGetReportListOkPro extends AbstractData.of({
  curPage: INT,
  totalPage: INT,
  pageSize: INT,
  reportId: INTS,
  reportType: INTS,
  reportTime: STRINGS,
  isRead: BOOLEANS,
  playerId: INTS,
  playerName: STRINGS,
  playerConsortiaName: STRINGS,
  playerProfession: BYTES,
  playerHeadId: INTS,
  playerFormationNum: BYTES,
  peerId: INTS,
  peerName: STRINGS,
  peerConsortiaName: STRINGS,
  peerProfession: BYTES,
  peerHeadId: INTS,
  peerFormationNum: BYTES,
  isWin: BOOLEANS,
  detailId: INTS,
  cid: INTS,
}) {}
export class MailGetReportDetailPro extends question<MailGetReportDetailOkPro>().of({ reportId: INT, detailId: INT, checkRead: BOOLEAN }) {}
export class MailGetReportDetailOkPro extends AbstractData.of({
  myIsTeam: BOOLEAN,
  myPlayerId: INT,
  myPlaneId: INT,
  myPlayerName: STRING,
  myPlayerHeadId: INT,
  myPlayerProfession: INT,
  myPlayerConsortiaId: INT,
  myPlayerConsortiaName: STRING,
  myPlayerCid: INT,
  myCombat: INT,
  myDamageCombat: INT,
  mySoldierNum: INT,
  myDeathNum: INT,
  mySurvivalNum: INT,
  myCityDamage: INT,
  myTeamNum: INT,
  myTeamPlayerId: INTS,
  myTeamPlaneId: INTS,
  myTeamPlayerName: STRINGS,
  myTeamShipId: INTS,
  myTeamShipRank: INTS,
  myTeamShipLevel: INTS,
  myCarrySoldierId: INTS,
  myCarrySoldierNum: INTS,
  myTeamHurt: INTS,
  myTeamLeftHurt: INTS,
  myTeamMiddleHurt: INTS,
  myTeamRightHurt: INTS,
  otherIsTeam: BOOLEAN,
  otherPlayerId: INT,
  otherPlaneId: INT,
  otherPlayerName: STRING,
  otherPlayerHeadId: INT,
  otherPlayerProfession: INT,
  otherPlayerConsortiaId: INT,
  otherPlayerConsortiaName: STRING,
  otherPlayerCid: INT,
  otherCombat: INT,
  otherDamageCombat: INT,
  otherSoldierNum: INT,
  otherDeathNum: INT,
  otherSurvivalNum: INT,
  otherCityDamage: INT,
  otherTeamNum: INT,
  otherTeamPlayerId: INTS,
  otherTeamPlaneId: INTS,
  otherTeamPlayerName: STRINGS,
  otherTeamShipId: INTS,
  otherTeamShipRank: INTS,
  otherTeamShipLevel: INTS,
  otherCarrySoldierId: INTS,
  otherCarrySoldierNum: INTS,
  otherTeamHurt: INTS,
  otherTeamLeftHurt: INTS,
  otherTeamMiddleHurt: INTS,
  otherTeamRightHurt: INTS,
  turretId: INTS,
  turretLevel: INTS,
  turretLeftHurt: INTS,
  turretMiddleHurt: INTS,
  turretRightHurt: INTS,
  trapId: INTS,
  trapNum: INTS,
  trapLeftHurt: INTS,
  trapMiddleHurt: INTS,
  trapRightHurt: INTS,
  bartizanId: INTS,
  bartizanLeftHurt: INTS,
  bartizanMiddleHurt: INTS,
  bartizanRightHurt: INTS,
  missilePlayerId: INTS,
  missileBuildingId: INTS,
  missileLeftHurt: INTS,
  missileMiddleHurt: INTS,
  missileRightHurt: INTS,
  itemId: INTS,
  itemNum: INTS,
  addShopId: INTS,
  addShopNum: INTS,
  reduceShopId: INTS,
  reduceShopNum: INTS,
  cid: INT,
  win: BOOLEAN,
  createTime: STRING,
  battleLogId: INT,
}) {}
export class MailGetReportLogPro extends question<MailGetReportLogOkPro>().of({ battleLogId: INT }) {}
export class MailGetReportLogOkPro extends AbstractData.of({ content: BYTES }) {}
export class MailReadReportPro extends request<MailReadReportOkPro>().of({ reportId: INT }) {}
export class MailReadReportOkPro extends AbstractData {}
export class MailDeleteReportPro extends request<MailDeleteReportOkPro>().of({ reportId: INTS }) {}
export class MailDeleteReportOkPro extends AbstractData {}

register('MAIL', messages);
