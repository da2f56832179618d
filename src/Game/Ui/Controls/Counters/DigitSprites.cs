using Engine.UI;

namespace Game;

/// <summary>Numbers that are put together from pictures of their digits.</summary>
internal static class DigitSprites
{
    private static readonly string[] s_digits = [.. Enumerable.Range(0, 10).Select(static digit => $"HUD_Num{digit:D2}")];

    /// <summary>Shows a digit, a point or a percent sign.</summary>
    public static void ShowSign(this Image image, char sign) =>
        image.Sprite = Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, NameOf(sign), pooling: true);

    private static string NameOf(char sign) => sign switch
    {
        '.' => "HUD_Num_Dot",
        '%' => "HUD_Num_Percent",
        _ => s_digits[sign - '0'],
    };
}
