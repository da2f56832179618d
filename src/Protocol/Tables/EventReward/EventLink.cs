namespace TBL.EventReward;

/// <summary>An event page that leads elsewhere.</summary>
[Sheet]
public sealed partial class EventLink
{
    [Key] public readonly int EventLinkID;
    public readonly eEventImageLinkType ContentsType;
    public readonly int ButtonTextID;
    [Length(2)] public readonly string[] Argument;
}
