namespace TBL.PropTable;

/// <summary>A box to loot.</summary>
[Sheet]
public sealed partial class LootingBoxProp
{
    [Key] public readonly int ID;
    public readonly int InteractType;
    public readonly float InteractRange;
    public readonly float CastingTime;
    public readonly string CastingIcon;
    public readonly int CastingMessage;
    public readonly bool IsFinishAnim;
    public readonly bool IsDestroy;
    public readonly int ReactionID;
}
