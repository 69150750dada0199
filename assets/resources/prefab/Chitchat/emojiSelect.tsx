/*
 * A panel of emojis laid across the chat. The backdrop spans the whole area but has an opacity of
 * 0, so it darkens nothing, and the card stands 170 above the bottom edge. The emoji cells are
 * made by TsLayout from a factory, and the sample gives the picture path for each.
 */
import { Button, comp, prefab } from '@engine';
import { Column, Pic, Row } from '@kit';
import { TsLayout } from '@script/ui/widgets';
import { emojiSelect } from '@script/view/chitchat/emojiSelect';

/**
 * Emoji has no frame, since its picture depends on the entry it stands for. It is passed on as a
 * function, so that every cell can be a fresh node with a Button of its own.
 */
const SIZE = 66,
  Emoji = () => (
    <Pic w={SIZE} h={SIZE}>
      <Button />
    </Pic>
  );
/** It lies over the chat, which stays in sight with what is being written. */
export default prefab('prefab/Chitchat/emojiSelect', () => (
  <node name="emojiSelect" left={0} right={0} top={0} bottom={0}>
    {comp(emojiSelect, { quickClose: true })}
    <Pic name="backdrop" frame="shade" opacity={0} left={0} right={0} top={0} bottom={0} />
    <Column name="panel" frame="card" left={24} right={24} bottom={170} pad={[20, 20, 24, 20]}>
      <Row name="emojis" wrap gap={18} spread="center">
        {comp(TsLayout, { of: () => <Emoji /> })}
      </Row>
    </Column>
  </node>
));
/**
 * The picture numbers start at 1 and the index at 0, hence i + 1: the paths run from emoji_1 to
 * emoji_24, the same naming that chat messages use for their inline pictures.
 */
export const sample = { emojis: Array.from({ length: 24 }, (_, i) => `Chat/emoji/emoji_${i + 1}`) };
