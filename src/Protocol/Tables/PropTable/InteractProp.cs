namespace TBL.PropTable;

/// <summary>A prop to use.</summary>
[Sheet]
public sealed partial class InteractProp
{
    [Key] public readonly int ID;
    public readonly int InteractType;
    public readonly float InteractRange; // radius of the prop's interaction trigger
    public readonly float CastingTime;
    public readonly string CastingIcon;
    public readonly int CastingMessage;
    public readonly bool IsFinishAnim;
    public readonly bool IsDestroy;
    public readonly int ReactionID; // ID of the TBL.Reaction.ReactionGroup row that the prop offers
}
