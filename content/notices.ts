// The notice of the login screen, as rich text. Only the first one is shown.
const OPENING = `
<color=#C8502A><size=30>山门初开 · 广迎同道</size></color>

诸位道友：

三百年前天柱崩折，九州灵脉断为十段。
今日，云岭之上，那扇尘封的山门终于再次推开。

<color=#C8502A>【新服贺礼】</color>
· 登录即赠求仙令五枚，完成首章任务再赠五枚
· 在“系统设置”中兑换礼包码“开宗立派”，另得仙玉与求仙令
· 七日登录，勇将裴昭、良驹白龙驹依次来投
· 每日午间、黄昏、深夜，三餐有时，好礼不断

<color=#C8502A>【开宗庆典】</color>
· 等级、赚速、弟子、坐骑、神器，五榜同开
· 七日目标每日更新，集满积分可得大量求仙令

<color=#C8502A>【温馨提示】</color>
· 请勿轻信代充与外挂，谨防受骗
· 适度游戏益脑，沉迷游戏伤身

愿诸位武运昌隆，山河无恙。
`;

export const NOTICES = [{ notice: OPENING.trim() }];
