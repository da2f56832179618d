namespace TBL.ContentsPopup;

[TableFile(typeof(ContentsPopupGroup), typeof(ContentsPopup), typeof(GuideNotification))]
public sealed partial class Loader;
