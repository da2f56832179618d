namespace TBL.PropTable;

/// <summary>A portal.</summary>
[Sheet]
public sealed partial class PortalProp
{
    public readonly int ID;
    public readonly bool IsWarpPortal;
    public readonly int ReactionID;
    [Key] public readonly string LockPath;
}
