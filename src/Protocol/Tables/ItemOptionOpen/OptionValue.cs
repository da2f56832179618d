namespace TBL.ItemOptionOpen;

/// <summary>An option and its value by line.</summary>
[Sheet]
public sealed partial class OptionValue
{
    [Key] public readonly int ID;
    public readonly eStatType OptionType; // the stat the option raises
    [Length(3)] public readonly float[] LineValue; // the option's value in each line: an option in line i adds entry i
    public readonly string TextColor; // colour of the option's value text, as a hexadecimal colour string
}
