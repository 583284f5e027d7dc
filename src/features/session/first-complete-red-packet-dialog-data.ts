let wasSet = false;

/** Whether the learn tab still has to show the red packet: a gift of coins for the first completed day. */
export const FirstCompleteRedPacketDialogData = {
  needShow: false,

  /** The first completion since the client started brings the red packet; later ones don't bring it again. */
  setNeedShow(): void {
    if (wasSet) return;
    wasSet = true;
    FirstCompleteRedPacketDialogData.needShow = true;
  },
};
