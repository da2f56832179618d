namespace TBL.RewardTable;

/// <summary>A reward: experience, currencies, items and a title.</summary>
[Sheet(IsNamed = true)]
public sealed partial class FixedReward
{
    [Key] public readonly int ID;
    /// <summary>Experience granted.</summary>
    public readonly long EXP;
    /// <summary>Style experience granted (the costume collection's points).</summary>
    public readonly int StylePoint;
    /// <summary>Currency of each currency grant.</summary>
    [Length(3)] public readonly eCostType[] CostType;
    /// <summary>Amount of each currency grant.</summary>
    [Length(3)] public readonly int[] CostValue;
    /// <summary>Item ids granted.</summary>
    [Length(4)] public readonly int[] ItemID;
    /// <summary>Count of each item.</summary>
    [Length(4)] public readonly int[] Quantity;
    /// <summary>Class item groups.</summary>
    [Length(4)] public readonly int[] ClassItemGroupID;
    /// <summary>Title granted, a key of TBL.Title.TitleTable.</summary>
    public readonly short TitleID;
    /// <summary>Guardian granted, a key of TBL.Guardian.Guardian.</summary>
    public readonly int GuardianID;
}
