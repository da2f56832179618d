/*
 * Builds the fallback list of the default font and makes that font the engine's default.
 * LoadFontsAhead requests the same asset names beforehand, one per step of its iterator. The
 * colour and text of a server's status are chosen here too, independently of the fonts.
 */
using Engine.Text;
using UIExtension;

namespace Game;

public sealed partial class UIManager
{
    private const string FontFolder = "UI_NEW/Fonts/Font_";

    private Font? _defaultFont;

    /// <summary>Adds the fonts of all languages to the default one, that of the player's language first.</summary>
    public bool InitFallbackFont()
    {
        _defaultFont = LoadAsset<Font>(FontFolder + "SDF", isBuiltIn: false);
        // On failure Font.Default stays as it was.
        if (_defaultFont == null) return false;
        // Cleared so that a repeated call starts from an empty list.
        _defaultFont.Fallbacks.Clear();
        AddFallback(_defaultFont, Global.DataManager.Language);
        // Meets the player's language again if it is supported; AddFallback skips a font already
        // listed, so it keeps its first place.
        foreach (var language in Global.DataManager.Setting.supportLanguage) AddFallback(_defaultFont, language);
        Font.Default = _defaultFont;
        return true;
    }

    /// <summary>Reads the fonts beside the frames, so that <see cref="InitFallbackFont"/> finds them.</summary>
    public static IEnumerable<IWaitable?> LoadFontsAhead()
    {
        foreach (var name in Global.DataManager.Setting.supportLanguage.Select(language => language.ToString()).Append("SDF"))
            yield return Global.AssetBundleManager.LoadAssetAsyncByKey<Font>(FontFolder + name);
    }

    /// <summary>How full or open a server is.</summary>
    public void GetServerStatusTextColor(int status, out Color color, out string text)
    {
        (color, var id) = status switch
        {
            1 => (new Color(1, 0, 0), 61100005),
            2 => (new Color(1, 0.75f, 1), 61100004),
            3 => (new Color(0.18f, 0.9f, 0.1f), 61100003),
            _ => (Color.White, 61110003),
        };
        // Any status other than 1 to 3, such as 0, arrives here with white and 61110003.
        text = TextExtension.GetText(id);
    }

    private static void AddFallback(Font font, DeviceLanguage language)
    {
        // A language without a font of its own gets the English one.
        var fallback = LoadAsset<Font>(FontFolder + language, isBuiltIn: false).Live() ?? LoadAsset<Font>(FontFolder + "English", isBuiltIn: false);
        if (fallback && !font.Fallbacks.Contains(fallback)) font.Fallbacks.Add(fallback);
    }
}
