namespace TBL.PropTable;

/// <summary>A portal.</summary>
[Sheet]
public sealed partial class PortalProp
{
    /// <summary>The table id that the level design gives the portal's spawner.</summary>
    [Key] public readonly int ID;
    /// <summary>Warp portal: entering it shows the interaction of ReactionID instead of moving the player at once.</summary>
    public readonly bool IsWarpPortal;
    /// <summary>ID of the TBL.Reaction.ReactionGroup row offered by a warp portal.</summary>
    public readonly int ReactionID;
    /// <summary>Asset-bundle key of the object shown on the portal while it is locked.</summary>
    public readonly string LockPath;
}
