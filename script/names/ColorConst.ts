/** Colours by name; ColorConstEnum names some of them for styled labels. */
export const ColorConst = {
  BLACK: '#000000',
  WHITE: '#ffffff',
  GREEN: '#00ff00',
  /** a count that is met; RED one that is not */
  GREEN1: '#00A21E',
  RED: '#ff0000',
  YELLOW: '#ffff00',
  YELLOW1: '#EDA814',
  GREY: '#7d7d7d',
  GREY1: '#1DDE40',
  /** a cost that is met; C2 one that is not */
  GREY2: '#3fa300',
  C0: '#F2E0AF',
  C1: '#08a200',
  C2: '#E00101',
  C3: '#905635',
  C4: '#4B3029',
  Y1: '#6A3906',
  Y2: '#FFFBCA',
  Y3: '#584435',
  Y4: '#FF7500',
  Grey: '#606060',
} as const;
