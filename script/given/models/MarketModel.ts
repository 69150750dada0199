import { ConfigManager } from '../../config/ConfigManager';
import { modelOf } from '../../data/modelOf';
import { EventMgr } from '../../events/EventMgr';
import { receive, send } from '../../network/talk';
import {
  TradeGetMovieInfoOkPro,
  TradeGetMovieInfoPro,
  TradeReceiveMovieOkPro,
  TradeReceiveMoviePro,
} from '../../proto/unused/trade';
import { GameEvent } from '../EventConst';

/** The shops in the order in which they are listed, and rewards for films that the player has watched. */
export class MarketModel {
  /** kinds of shops that have a place in the list */
  cfg_pass = (ConfigManager.getConfig('ShopTypeConfig') ?? [])
    .filter(({ shopSort }) => shopSort)
    .sort((one, other) => one.shopSort - other.shopSort);
  cfg_mvoePass = [...(ConfigManager.getConfig('MovieConfig') ?? [])].sort((one, other) => one.id - other.id);
  private times = new Map<number, number>();

  constructor() {
    receive(TradeGetMovieInfoOkPro, this.TradeGetMovieInfoOkPro, this);
    receive(TradeReceiveMovieOkPro, this.TradeGetMovieInfoPro, this);
  }

  getShopIdForSort(sort: number) {
    return this.cfg_pass.find(({ shopSort }) => shopSort === sort)?.id;
  }
  /** how often a film has brought its reward */
  getTimes(movieId: number) {
    return this.times.get(movieId);
  }
  TradeGetMovieInfoPro() {
    return send(TradeGetMovieInfoPro);
  }
  TradeReceiveMoviePro(movieId: number) {
    return send(TradeReceiveMoviePro, { movieId });
  }

  private TradeGetMovieInfoOkPro({ movieIds, buyTimes }: TradeGetMovieInfoOkPro) {
    this.times = new Map(movieIds.map((id, place) => [id, buyTimes[place]!]));
    EventMgr.raiseEvent(GameEvent.MOVE_UPDATE);
  }
}

export const market = modelOf(MarketModel);
