// The game's own widgets: tags for prefabs, and the components by which screens speak to them.
export * from './CommonCCYNode';
export * from './CommonCCYPart';
export * from './CurrencyBar';
export * from './Goods';
export * from './GoodsCount';
export * from './GoodsIntro';
export * from './GridItem';
export * from './PanelHost';
export * from './PlayerHead';
export * from './Price';
export * from './RedDot';
export * from './TouchOutBgClose';
export * from './TsLayout';
