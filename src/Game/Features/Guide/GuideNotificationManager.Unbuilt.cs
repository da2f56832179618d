namespace Game;

public sealed partial class GuideNotificationManager
{
    /// <summary>A notice came that the player has not seen.</summary>
    public bool IsNewNotification => Unbuilt.Answer(false);

    /// <summary>Tells of contents that opened.</summary>
    public void AddContentsPopupGroup(List<int> contentsPopupGroupIdList) => Unbuilt.Tell();

    public void Clear() => Unbuilt.Tell();
}
