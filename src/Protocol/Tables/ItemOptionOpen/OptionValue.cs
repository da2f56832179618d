namespace TBL.ItemOptionOpen;

/// <summary>An option and its value by line.</summary>
[Sheet]
public sealed partial class OptionValue
{
    [Key] public readonly int ID;
    public readonly eStatType OptionType;
    [Length(3)] public readonly float[] LineValue;
    public readonly string TextColor;
}
