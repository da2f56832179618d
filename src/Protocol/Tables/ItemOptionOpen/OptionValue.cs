namespace TBL.ItemOptionOpen;

/// <summary>An option and its value by line.</summary>
[Sheet(IsNamed = true)]
public sealed partial class OptionValue
{
    [Key] public readonly int ID;
    /// <summary>The stat the option raises.</summary>
    public readonly eStatType OptionType;
    /// <summary>The option's value in each line: an option in line i adds entry i.</summary>
    [Length(3)] public readonly float[] LineValue;
    /// <summary>Colour of the option's value text, as a hexadecimal colour string.</summary>
    public readonly string TextColor;
}
