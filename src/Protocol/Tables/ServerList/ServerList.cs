namespace TBL.ServerList;

/// <summary>A server region: its name and its place in the list from which a player chooses.</summary>
[Sheet]
public sealed partial class ServerList
{
    [Key] public readonly short ID;
    public readonly int NameDesc;
    public readonly short SortOrder;
}
