namespace TBL.Reaction;

/// <summary>What a character or prop offers when it is approached.</summary>
[Sheet]
public sealed partial class ReactionGroup
{
    [Key] public readonly int ID; // what ReactionID of an NPC row or of a prop row names
    public readonly string CastingIcon; // sprite name of the action button's icon in the "AT_HUD" atlas
    public readonly int CastingMessage; // text id of the action button's caption
    public readonly bool IsFinishAnim; // an interactive prop plays its "Open" animation once the interaction is done
    public readonly bool IsDestroy; // after the "Open" animation the interactive prop is destroyed
    public readonly int ContentsID; // content opened by the interaction
    public readonly int Conversation; // conversation shown in the conversation box
    public readonly int InteractType; // 0: at once when the button is tapped; above: after CastingTime, in this motion
    public readonly float CastingTime; // duration of the progress gauge in seconds when InteractType is above 0
}
