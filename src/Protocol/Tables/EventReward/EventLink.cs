namespace TBL.EventReward;

/// <summary>An event page that leads elsewhere.</summary>
[Sheet]
public sealed partial class EventLink
{
    /// <summary>Event group id of the link event.</summary>
    [Key] public readonly int EventLinkID;
    /// <summary>Where the page's button leads.</summary>
    public readonly eEventImageLinkType ContentsType;
    /// <summary>Text id of the button.</summary>
    public readonly int ButtonTextID;
    /// <summary>Arguments of the link.</summary>
    [Length(2)] public readonly string[] Argument;
}
