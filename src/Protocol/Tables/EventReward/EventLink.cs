namespace TBL.EventReward;

/// <summary>An event page that leads elsewhere.</summary>
[Sheet]
public sealed partial class EventLink
{
    [Key] public readonly int EventLinkID; // event group id of the link event
    public readonly eEventImageLinkType ContentsType; // where the page's button leads
    public readonly int ButtonTextID; // text id of the button
    [Length(2)] public readonly string[] Argument; // arguments of the link
}
