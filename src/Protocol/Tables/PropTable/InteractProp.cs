namespace TBL.PropTable;

/// <summary>A prop to use.</summary>
[Sheet]
public sealed partial class InteractProp
{
    [Key] public readonly int ID;
    public readonly int InteractType;
    /// <summary>Radius of the prop's interaction trigger.</summary>
    public readonly float InteractRange;
    public readonly float CastingTime;
    public readonly string CastingIcon;
    public readonly int CastingMessage;
    public readonly bool IsFinishAnim;
    public readonly bool IsDestroy;
    /// <summary>ID of the TBL.Reaction.ReactionGroup row that the prop offers.</summary>
    public readonly int ReactionID;
}
