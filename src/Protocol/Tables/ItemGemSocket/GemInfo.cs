namespace TBL.ItemGemSocket;

/// <summary>What a gem gives and makes.</summary>
[Sheet]
public sealed partial class GemInfo
{
    [Key] public readonly int ID; // item id of the gem
    public readonly eItemGemColorType ColorType; // colour of the gem
    public readonly short GemGrade; // grade of the gem
    [Length(2)] public readonly eStatType[] StatType; // stats the gem adds
    [Length(2)] public readonly float[] StatValue; // value of each stat, parallel to StatType and with as many entries
    public readonly short ComposeMaterialQuantity; // gems of this kind used up by one compose
    public readonly int ComposeRequireGold; // gold for one compose, before a running cost-discount event
    public readonly int ComposeMakeItemID; // item id of the gem one compose makes
}
