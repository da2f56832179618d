using Engine.UI;

namespace Game;

/// <summary>Numbers that are put together from pictures of their digits.</summary>
internal static class DigitSprites
{
    private static readonly string[] s_digits = NamesOf("HUD_Num"), s_largeDigits = NamesOf("UIT_Num");

    /// <summary>Shows a digit, a point or a percent sign.</summary>
    public static void ShowSign(this Image image, char sign) =>
        image.Sprite = Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, NameOf(sign), pooling: true);

    /// <summary>Shows a digit that is sharp also where a number fills half the screen.</summary>
    public static void ShowLargeDigit(this Image image, int digit) =>
        image.Sprite = Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Number, s_largeDigits[digit], pooling: true);

    private static string[] NamesOf(string kind) => [.. Enumerable.Range(0, 10).Select(digit => $"{kind}{digit:D2}")];

    private static string NameOf(char sign) => sign switch
    {
        '.' => "HUD_Num_Dot",
        '%' => "HUD_Num_Percent",
        _ => s_digits[sign - '0'],
    };
}
