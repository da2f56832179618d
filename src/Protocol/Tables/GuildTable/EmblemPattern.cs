namespace TBL.GuildTable;

/// <summary>Marks of emblems.</summary>
[Sheet]
public sealed partial class EmblemPattern
{
    [Key] public readonly short MarkID;
    public readonly string MarkImage;
    public readonly string DyeImg;
}
