namespace Game;

public sealed partial class GuideNotificationManager
{
    /// <summary>Tells of contents that opened.</summary>
    public void AddContentsPopupGroup(List<int> contentsPopupGroupIdList) => Unbuilt.Tell();

    public void Clear() => Unbuilt.Tell();
}
