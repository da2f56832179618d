using TBL.ContentsPopup;

namespace Game;

/// <summary>Announces a part of the game that has opened. It can be read again later.</summary>
public sealed class GuideNotifyContentsPopupData : GuideNotifyBaseData
{
    public ContentsPopup? tblContentsPopup { get; private set; }

    public override bool Init(eGuideNotifyType guideNotifyType, int guideId)
    {
        tblContentsPopup = ContentsPopup.Map_.GetValueOrDefault(guideId);
        return base.Init(guideNotifyType, guideId) && tblContentsPopup is not null;
    }

    public void OpenContentsPopup()
    {
        if (tblContentsPopup is { } popup && Global.UIManager.GetUI<UIContentsNotiPopup>() is null) Global.UIManager.OpenUI<UIContentsNotiPopup>(false).Live()?.Init(popup);
    }
}
