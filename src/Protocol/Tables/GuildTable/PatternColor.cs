namespace TBL.GuildTable;

/// <summary>Colours of emblems.</summary>
[Sheet]
public sealed partial class PatternColor
{
    [Key] public readonly short ColorID;
    public readonly string ColorValue;
}
