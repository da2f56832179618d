namespace TBL.ItemGemSocket;

/// <summary>What sockets of a grade cost, and their colours.</summary>
[Sheet]
public sealed partial class GemSocketAttach
{
    /// <summary>Equipment grade.</summary>
    [Key] public readonly short Grade;
    /// <summary>Currency of one change of an item's socket colours.</summary>
    public readonly eCostType ChangeCostType;
    /// <summary>Price of one socket change in that currency, before a running cost-discount event.</summary>
    public readonly int ChangeCostValue;
    /// <summary>Gold for setting a gem into a socket of an item of this grade.</summary>
    public readonly int EquipRequireGold;
    [Length(20)] public readonly eItemGemColorType[] ColorType;
    [Length(20)] public readonly float[] AttachProb;
}
