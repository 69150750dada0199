/*
 * Asks a question as CommonTips_1 does, but under TipsBaseUI1.
 */
import { prefab } from '@engine';
import { Dialog } from '@kit';
import { TipsBaseUI1 } from '@script/view/common/TipsBaseUI1';

export default prefab('prefabDir/common/CommonTips_3', () => (
  <Dialog name="question" text="">
    <TipsBaseUI1 quickClose cache />
  </Dialog>
));
/**
 * Besides the question, the sample words both answers.
 */
export const sample = { text: '所选弟子正在守城，是否召回出征？', ok: '召回', cancel: '罢了' };
