namespace TBL.ItemGemSocket;

/// <summary>What a gem gives and makes.</summary>
[Sheet]
public sealed partial class GemInfo
{
    [Key] public readonly int ID;
    public readonly eItemGemColorType ColorType;
    public readonly short GemGrade;
    [Length(2)] public readonly eStatType[] StatType;
    [Length(2)] public readonly float[] StatValue;
    public readonly short ComposeMaterialQuantity;
    public readonly int ComposeRequireGold;
    public readonly int ComposeMakeItemID;
}
