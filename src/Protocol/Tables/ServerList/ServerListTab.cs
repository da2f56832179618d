namespace TBL.ServerList;

/// <summary>A tab of the server list.</summary>
[Sheet]
public sealed partial class ServerListTab
{
    [Key] public readonly short ID;
    /// <summary>Text id of a tab's title.</summary>
    public readonly int TabDesc;
    /// <summary>The tab's position.</summary>
    public readonly short SortOrder;
}
