namespace TBL.GuildTable;

/// <summary>Marks of emblems.</summary>
[Sheet]
public sealed partial class EmblemPattern
{
    [Key] public readonly short MarkID;
    /// <summary>Sprite name, in the "AT_HUD" atlas, of the mark.</summary>
    public readonly string MarkImage;
    /// <summary>Sprite name, in the "AT_HUD" atlas, of the mask of the part that takes the colour.</summary>
    public readonly string DyeImg;
}
