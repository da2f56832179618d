namespace TBL.ServerList;

/// <summary>A tab of the server list.</summary>
[Sheet]
public sealed partial class ServerListTab
{
    [Key] public readonly short ID;
    public readonly int TabDesc;
    public readonly short SortOrder;
}
