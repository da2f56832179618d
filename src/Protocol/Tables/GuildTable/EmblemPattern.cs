namespace TBL.GuildTable;

/// <summary>Marks of emblems.</summary>
[Sheet]
public sealed partial class EmblemPattern
{
    [Key] public readonly short MarkID;
    public readonly string MarkImage; // sprite name, in the "AT_HUD" atlas, of the mark
    public readonly string DyeImg; // sprite name, in the "AT_HUD" atlas, of the mask of the part that takes the colour
}
