using System.Xml.Linq;
using Engine;

namespace ContentCompiler.Templates;

/// <summary>
/// The blocks that screens are composed of, and their pictures. Templates name both without a path: <c>use="Button"</c>,
/// <c>sprite="Coin"</c> for one of AT_Common, <c>sprite="HUD:Paw"</c> for one of AT_HUD.
/// </summary>
internal static class Blocks
{
    public const string Folder = "UI_New/Blocks/";

    private const string Atlas = "UI_New/Atlas/AT_";

    /// <summary>Reads a template and gives each short name its whole path.</summary>
    public static TemplateNode Read(XElement xml)
    {
        foreach (var use in xml.DescendantsAndSelf("o").Attributes("use").Where(IsShort)) use.Value = $"@{Folder}{use.Value}";
        foreach (var sprite in xml.Descendants().Attributes("sprite").Where(IsShort))
            sprite.Value = sprite.Value.Contains(':') ? $"@{Atlas}{sprite.Value}" : $"@{Atlas}Common:{sprite.Value}";
        return TemplateNode.FromXml(xml);
    }

    private static bool IsShort(XAttribute path) => path.Value is [not '@', ..] name && !name.Contains('/');
}
