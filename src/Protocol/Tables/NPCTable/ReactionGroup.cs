namespace TBL.NPCTable;

/// <summary>Reactions of groups.</summary>
[Sheet]
public sealed partial class ReactionGroup
{
    [Key] public readonly int ID;
    [Length(4)] public readonly int[] Function;
    [Length(4)] public readonly string[] BtnImage;
    [Length(4)] public readonly int[] BtnText;
    [Length(4)] public readonly int[] Conversation;
}
