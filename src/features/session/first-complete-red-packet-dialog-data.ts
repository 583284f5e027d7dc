let wasSet = false;

/** Whether the red packet for the first completed day is still to be handed over. */
export const FirstCompleteRedPacketDialogData = {
  needShow: false,

  /** The first completion since the client started brings the red packet; later ones don't bring it again. */
  setNeedShow(): void {
    if (wasSet) return;
    wasSet = true;
    FirstCompleteRedPacketDialogData.needShow = true;
  },
};
