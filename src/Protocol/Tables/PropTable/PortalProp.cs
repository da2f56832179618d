namespace TBL.PropTable;

/// <summary>A portal.</summary>
[Sheet]
public sealed partial class PortalProp
{
    [Key] public readonly int ID; // the table id that the level design gives the portal's spawner
    public readonly bool IsWarpPortal; // warp portal: entering it shows the interaction of ReactionID instead of moving the player at once
    public readonly int ReactionID; // ID of the TBL.Reaction.ReactionGroup row offered by a warp portal
    public readonly string LockPath; // asset-bundle key of the object shown on the portal while it is locked
}
