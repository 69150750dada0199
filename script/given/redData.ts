// Places for red dots that are to hang on data of their own. Nothing does yet.

export const redData = {
  headAndHeadBox: {},
  init() {},
  HeadAndHeadBoxData() {},
};

export const CheckRedModel = {
  checkNewSeverGiftRed: () => false,
};
