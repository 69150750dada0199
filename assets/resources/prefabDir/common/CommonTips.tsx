/*
 * Wraps the common Toast as a prefab of its own.
 */
import { prefab } from '@engine';
import { Toast } from '@kit';

export default prefab('prefabDir/common/CommonTips', () => <Toast name="toast" />);
export const sample = { said: '背包已满，请先整理行囊' };
/**
 * A second sample, to see how a long message fits.
 */
export const long = { said: '服务器正在维护，预计今日午后申时三刻重新开放，给各位道友带来不便，敬请谅解' };
