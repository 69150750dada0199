import { ChatInterfaceType } from '../../names/enums';
import { getPlayerInformation, type PlayerInfoVo } from '../player/PlayerInfoVo';

/** One line of a chat channel. What the system says has no author. */
export interface ChatLine {
  channel: number;
  worldPlayer?: PlayerInfoVo;
  showType: number;
  /** may hold rich text, signs such as [smile] and links to goods: #{10001|…} */
  content: string;
  /** epoch seconds */
  time: number;
  /** the author's office in his union */
  post: string;
  /** DecorationConfig id of his bubble */
  bubbleId: number;
  /** a good that he shows, as JSON */
  itemInfo: string;
}

const POSTS = ['', '盟主', '副盟主', '成员', '成员'];

/** Reads a line as the server writes it, a JSON list; nothing when it is broken or nobody said it. */
export function readLine(text: string): ChatLine | undefined {
  try {
    const [channel, author, showType, content, time, post, bubbleId, , itemInfo] = JSON.parse(text),
      isSystem = channel === ChatInterfaceType.system,
      worldPlayer = isSystem ? undefined : getPlayerInformation(author);
    if (!isSystem && !worldPlayer) return;
    return {
      channel,
      worldPlayer,
      showType,
      content: String(content ?? ''),
      time,
      post: POSTS[post] ?? '',
      bubbleId: bubbleId ?? 0,
      itemInfo: itemInfo ?? '',
    };
  } catch (error) {
    console.warn('chat line:', error);
  }
}
