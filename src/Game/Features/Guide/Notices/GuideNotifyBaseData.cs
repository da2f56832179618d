using TBL.ContentsPopup;

namespace Game;

/// <summary>Tells the player that something waits.</summary>
public class GuideNotifyBaseData
{
    /// <summary>The announcement, or 0: of all other kinds there is one notice at most.</summary>
    public int id { get; private set; }

    public bool isReadNotify { get; private set; }

    public eGuideNotifyType notifyType { get; private set; }

    public GuideNotification? tblGuideNotification { get; private set; }

    public bool isNewNotification => !isReadNotify;

    /// <summary>False for what the tables do not know.</summary>
    public virtual bool Init(eGuideNotifyType guideNotifyType, int guideId)
    {
        (notifyType, id) = (guideNotifyType, guideId);
        tblGuideNotification = GuideNotification.Map_.GetValueOrDefault(guideNotifyType);
        return tblGuideNotification is not null;
    }

    public void ReadNotify() => isReadNotify = true;
}
