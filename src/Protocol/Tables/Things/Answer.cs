namespace TBL.Things;

/// <summary>What comes of using or breaking a thing, whether or not a quest asks for it.</summary>
[Sheet]
public sealed partial class Answer
{
    [Key] public readonly int ID;
    public readonly int PropID;
    /// <summary>Takes the place of the rows before it once this quest is done; 0 for the first row of a thing.</summary>
    public readonly int QuestID;
    /// <summary>Offers itself to everybody, not only to whom a quest sends.</summary>
    public readonly bool IsForAll;
    public readonly string Sound;
    /// <summary>What the player says to it, to each thing of the kind the next.</summary>
    [Length(4)] public readonly int[] MessageID;
    /// <summary>An effect that is seen where the thing stands; empty for none.</summary>
    public readonly string Effect;
}
