namespace TBL.ServerList;

/// <summary>A server region: its name and its place in the list from which a player chooses.</summary>
[Sheet]
public sealed partial class ServerList
{
    [Key] public readonly short ID; // the region index as the account service numbers regions
    public readonly int NameDesc; // text id of the region's display name
    public readonly short SortOrder; // position in the server-select list, ascending
}
