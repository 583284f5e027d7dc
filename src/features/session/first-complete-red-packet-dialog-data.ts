let wasSet = false;

/** Whether the learn tab still has to show the red packet: a gift of coins for the first completed day. */
export const FirstCompleteRedPacketDialogData = {
  needShow: false,

  /** Called when a guest has completed a day's study. Only the first call in a run of the client counts. */
  setNeedShow(): void {
    if (wasSet) return;
    wasSet = true;
    FirstCompleteRedPacketDialogData.needShow = true;
  },
};
