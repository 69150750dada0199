// The game's own widgets: tags for prefabs, and the components by which screens speak to them.
export * from './CommonCCYNode';
export * from './CommonCCYPart';
export * from './CurrencyBar';
export * from './Goods';
export * from './GridItem';
export * from './TsLayout';
