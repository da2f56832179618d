namespace TBL.NPCTable;

/// <summary>Reactions of groups.</summary>
[Sheet]
public sealed partial class ReactionGroup
{
    [Key] public readonly int ID;
    [Length(4)] public readonly int[] Function; // function of each button
    [Length(4)] public readonly string[] BtnImage; // image name of each button
    [Length(4)] public readonly int[] BtnText; // text id of each button's caption
    [Length(4)] public readonly int[] Conversation; // conversation id of each button
}
