namespace TBL.ItemGemSocket;

/// <summary>What a gem gives and makes.</summary>
[Sheet]
public sealed partial class GemInfo
{
    /// <summary>Item id of the gem.</summary>
    [Key] public readonly int ID;
    /// <summary>Colour of the gem.</summary>
    public readonly eItemGemColorType ColorType;
    /// <summary>Grade of the gem.</summary>
    public readonly short GemGrade;
    /// <summary>Stats the gem adds.</summary>
    [Length(2)] public readonly eStatType[] StatType;
    /// <summary>Value of each stat, parallel to StatType and with as many entries.</summary>
    [Length(2)] public readonly float[] StatValue;
    /// <summary>Gems of this kind used up by one compose.</summary>
    public readonly short ComposeMaterialQuantity;
    /// <summary>Gold for one compose, before a running cost-discount event.</summary>
    public readonly int ComposeRequireGold;
    /// <summary>Item id of the gem one compose makes.</summary>
    public readonly int ComposeMakeItemID;
}
