namespace TBL.ServerList;

/// <summary>A server region: its name and its place in the list from which a player chooses.</summary>
[Sheet]
public sealed partial class ServerList
{
    /// <summary>The region index as the account service numbers regions.</summary>
    [Key] public readonly short ID;
    /// <summary>Text id of the region's display name.</summary>
    public readonly int NameDesc;
    /// <summary>Position in the server-select list, ascending.</summary>
    public readonly short SortOrder;
}
