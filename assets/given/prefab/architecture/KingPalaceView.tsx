/*
 * Builds the palace page: a painted hall with a streamer before a dawn view, and one button to
 * appoint officials, kept in the middle of the footer by a space on either side.
 */
import { prefab } from '@engine';
import { Btn, Page, Pic, Scenery, Space, Text } from '@kit';
import { KingPalaceView } from '@script/given/view/KingPalaceView';
import { CurrencyBar } from '@script/ui/widgets';

export default prefab('prefab/architecture/KingPalaceView', () => (
  <Page
    name="palace"
    title="君王殿"
    help={false}
    purse={<CurrencyBar />}
    footer={[<Space />, <Btn name="appoint" text="官员委任" look="red" size="big" />, <Space />]}
  >
    <KingPalaceView />
    <Scenery view="dawn:gold" grow={1}>
      <Pic frame="building:great-hall:3" w={640} h={477} x={0} y={-60} />
      <Pic frame="streamer:red" w={420} h={74} x={0} bottom={34}>
        <Text kind="title" size={34} text="群贤毕至" y={8} />
      </Pic>
    </Scenery>
  </Page>
));
/**
 * Empty, since the texts here are fixed in the layout.
 */
export const sample = {};
