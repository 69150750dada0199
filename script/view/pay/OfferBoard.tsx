// What most activities with offers look like: a name over a landscape, the time that is left, and the offers.
import type { Prefab } from '@engine';
import { ListView, Pic, Row, Scenery, Text, Timer } from '@kit';

interface BoardProps {
  title: string;
  /** a line below it */
  text: string;
  view: string;
  /** the picture at the right */
  art: string;
  /** before the time that is left, if that is the same for all */
  before?: string;
  format?: (seconds: number) => string;
  cell: Prefab<any>;
}
/** `ref(Sprite)` view, `ref(Countdown)` left, `ref(List)` list */
export const OfferBoard = ({ title, text, view, art, before, format, cell }: BoardProps) => (
  <>
    <Scenery name="view" view={view} h={240}>
      <Text name="title" kind="title" size={56} text={title} align="left" left={32} top={18} />
      <Row left={32} top={106} frame="pill" pad={[4, 18]}>
        <Text kind="light" size={21} text={text} />
      </Row>
      {before && (
        <Row left={32} bottom={26} frame="pill" pad={[4, 18]}>
          <Timer name="left" kind="light" size={21} before={before} format={format} />
        </Row>
      )}
      <Pic frame={art} w={170} h={170} right={36} top={34} />
    </Scenery>
    <ListView name="list" cell={cell} />
  </>
);
