import { settings } from '../../names/settings';

interface LegalTexts {
  USER_AGREEMENT: string;
  PRIVACY_POLICY: string;
  AGE_RATING: { title: string; age: number; text: string };
}
/** The game's own texts. The program says where they are: only who reads them has to load them. */
export const legal = { texts: (): Promise<LegalTexts> => Promise.reject(new Error('no legal texts')) };

const FILES = [
  ['userNotice1.txt', '用户协议'],
  ['userNotice2.txt', '隐私政策'],
] as const;

/** User agreement and privacy policy of a channel; empty where it has none of its own. */
export const fetchAgreements = (channel: number) =>
  Promise.all(
    FILES.map(async ([file, title]) => {
      try {
        const answer = await fetch(`${settings.tableStoreUrl}z用户协议/${channel}/${file}`);
        if (answer.ok) return await answer.text();
      } catch (error) {
        console.warn(error);
      }
      console.log(`未找到${title},channel:`, channel);
      return '';
    }),
  );
