namespace Game;

/// <summary>The tabs of the notices.</summary>
public enum GuideNotifyGroupType
{
    None = 0,

    /// <summary>Announcements that were read.</summary>
    ContentPopupHistory = 1,
    NewNotificationList = 2,
}
