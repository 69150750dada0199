import { prefab } from '@engine';
import { Toast } from '@kit';

export default prefab('prefabDir/common/CommonTips', () => <Toast name="toast" />);
export const sample = { said: '背包已满，请先整理行囊' };
