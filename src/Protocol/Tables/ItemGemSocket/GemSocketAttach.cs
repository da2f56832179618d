namespace TBL.ItemGemSocket;

/// <summary>What sockets of a grade cost, and their colours.</summary>
[Sheet]
public sealed partial class GemSocketAttach
{
    [Key] public readonly short Grade; // equipment grade
    public readonly eCostType ChangeCostType; // currency of one change of an item's socket colours
    public readonly int ChangeCostValue; // price of one socket change in that currency, before a running cost-discount event
    public readonly int EquipRequireGold; // gold for setting a gem into a socket of an item of this grade
    [Length(20)] public readonly eItemGemColorType[] ColorType;
    [Length(20)] public readonly float[] AttachProb;
}
