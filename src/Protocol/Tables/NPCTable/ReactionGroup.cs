namespace TBL.NPCTable;

/// <summary>Reactions of groups.</summary>
[Sheet(IsNamed = true)]
public sealed partial class ReactionGroup
{
    [Key] public readonly int ID;
    /// <summary>Function of each button.</summary>
    [Length(4)] public readonly int[] Function;
    /// <summary>Image name of each button.</summary>
    [Length(4)] public readonly string[] BtnImage;
    /// <summary>Text id of each button's caption.</summary>
    [Length(4)] public readonly int[] BtnText;
    /// <summary>Conversation id of each button.</summary>
    [Length(4)] public readonly int[] Conversation;
}
