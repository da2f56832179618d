namespace TBL.Reaction;

/// <summary>What a character or prop offers when it is approached.</summary>
[Sheet(IsNamed = true)]
public sealed partial class ReactionGroup
{
    /// <summary>What ReactionID of an NPC row or of a prop row names.</summary>
    [Key] public readonly int ID;
    /// <summary>Sprite name of the action button's icon in the "AT_HUD" atlas.</summary>
    public readonly string CastingIcon;
    /// <summary>Text id of the action button's caption.</summary>
    public readonly int CastingMessage;
    /// <summary>An interactive prop plays its "Open" animation once the interaction is done.</summary>
    public readonly bool IsFinishAnim;
    /// <summary>After the "Open" animation the interactive prop is destroyed.</summary>
    public readonly bool IsDestroy;
    /// <summary>Content opened by the interaction.</summary>
    public readonly int ContentsID;
    /// <summary>Conversation shown in the conversation box.</summary>
    public readonly int Conversation;
    /// <summary>0: at once when the button is tapped; above: after CastingTime, in this motion.</summary>
    public readonly int InteractType;
    /// <summary>Duration of the progress gauge in seconds when InteractType is above 0.</summary>
    public readonly float CastingTime;
}
