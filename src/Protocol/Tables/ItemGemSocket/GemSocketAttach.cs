namespace TBL.ItemGemSocket;

/// <summary>What sockets of a grade cost, and their colours.</summary>
[Sheet]
public sealed partial class GemSocketAttach
{
    [Key] public readonly short Grade;
    public readonly eCostType ChangeCostType;
    public readonly int ChangeCostValue;
    public readonly int EquipRequireGold;
    [Length(20)] public readonly eItemGemColorType[] ColorType;
    [Length(20)] public readonly float[] AttachProb;
}
