namespace TBL.Reaction;

/// <summary>What a character or prop offers when it is approached.</summary>
[Sheet]
public sealed partial class ReactionGroup
{
    [Key] public readonly int ID;
    public readonly string CastingIcon;
    public readonly int CastingMessage;
    public readonly bool IsFinishAnim;
    public readonly bool IsDestroy;
    public readonly int ContentsID;
    public readonly int Conversation;
    public readonly int InteractType;
    public readonly float CastingTime;
}
