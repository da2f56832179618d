using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace ContentCompiler.Templates;

/// <summary>
/// Keeps all screens in one look: only the blocks may say how large a text is and which colour is which; all other
/// templates name a text style and a colour of the palette.
/// </summary>
internal static partial class SharedLook
{
    private const string Screens = "UI_New/";

    public static bool IsScreen(SourceFile source) => source.Path.StartsWith(Screens, StringComparison.Ordinal);

    public static void Check(XElement xml, SourceFile source, ContentJob job)
    {
        if (!IsScreen(source) || source.Path.StartsWith(Blocks.Folder, StringComparison.Ordinal)) return;
        foreach (var value in xml.DescendantsAndSelf().SelectMany(element => element.Attributes()))
        {
            if (value.Name == "fontSize")
                job.Error(source, SourceFile.LineOf(value), "Only blocks set text sizes: use Title, Heading, Body, Small, Caption, Value or ValueBig.");
            if (RawColor().Match(value.Value) is { Success: true } color)
                job.Error(source, SourceFile.LineOf(value), $"{color.Value}: name a colour of the palette, as \"gold\" or \"gold/40\".");
        }
    }

    [GeneratedRegex("#[0-9A-Fa-f]{6}([0-9A-Fa-f]{2})?")]
    private static partial Regex RawColor();
}
