namespace TBL.GuildTable;

/// <summary>Colours of emblems.</summary>
[Sheet]
public sealed partial class PatternColor
{
    /// <summary>0 to 255: the low byte of an emblem id.</summary>
    [Key] public readonly short ColorID;
    // Six hexadecimal digits RRGGBB (surrounding blanks ignored, characters after the sixth ignored), alpha 1.
    public readonly string ColorValue;
}
