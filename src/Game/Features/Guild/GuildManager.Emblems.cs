using TBL.GuildTable;

namespace Game;

// An emblem is one number: its mark above the 16th bit, its colour in the lowest byte.
public static partial class GuildManager
{
    public static int MakeGuildEmblemId(short EmblemPatternId, short ColorPatternId) => (EmblemPatternId << 16) + ColorPatternId;

    public static short GetEmblemPatternId(int emblemId) => (short)(emblemId >>> 16);

    public static short GetEmblemColorPatternId(int emblemId) => (short)(emblemId & 0xFF);

    public static void SetGuildEmblem(UI_DyeImage dyeImage, int emblemId) => SetGuildEmblem(dyeImage, GetEmblemPatternId(emblemId), GetEmblemColorPatternId(emblemId));

    /// <summary>Draws an emblem; what has no row stays as it was.</summary>
    public static void SetGuildEmblem(UI_DyeImage dyeImage, short emblemPatternId, short emblemColorPatternId)
    {
        if (EmblemPattern.Map_.TryGetValue(emblemPatternId, out var mark))
        {
            dyeImage.Sprite = Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, mark.MarkImage, pooling: true);
            dyeImage.MaskSprite = Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, mark.DyeImg, pooling: true);
        }
        if (PatternColor.Map_.TryGetValue(emblemColorPatternId, out var dye)) dyeImage.DyeColor = Utility.HexToColor(dye.ColorValue);
        dyeImage.Color = Color.White;
    }
}
