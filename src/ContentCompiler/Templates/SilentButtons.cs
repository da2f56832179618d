/*
 * Walks the built objects of a screen, hidden ones too, and reports each button or toggle without
 * a sound component at the line of the template's root.
 */
using Engine;
using Engine.UI;

namespace ContentCompiler.Templates;

/// <summary>Names what can be pressed on a screen and makes no sound.</summary>
internal static class SilentButtons
{
    private const string Sound = "UISound";

    public static void Check(SceneObject screen, TemplateNode node, CheckedSource source)
    {
        foreach (var part in screen.GetComponentsInChildren<Selectable>(includeInactive: true))
        {
            if (part is not (Button or Toggle) || HasSound(part.Owner)) continue;
            source.Report(node.Line, $"{part.Name} makes no sound when it is pressed: give it a {Sound}, or take a block that has one.");
        }
    }

    /// <summary>
    /// Looks only at the part's own object and compares the exact class name, so a sound on a child
    /// or of a derived class does not count.
    /// </summary>
    private static bool HasSound(SceneObject part)
    {
        var components = new List<Component>();
        part.GetComponents(components);
        return components.Exists(static component => component.GetType().Name == Sound);
    }
}
