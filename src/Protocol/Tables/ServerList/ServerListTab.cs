namespace TBL.ServerList;

/// <summary>A tab of the server list.</summary>
[Sheet]
public sealed partial class ServerListTab
{
    [Key] public readonly short ID;
    public readonly int TabDesc; // text id of a tab's title
    public readonly short SortOrder; // the tab's position
}
