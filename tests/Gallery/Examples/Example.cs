using System.Runtime.CompilerServices;
using Engine;
using Engine.UI;
using Gallery.UI;

namespace Gallery.Examples;

/// <summary>
/// Shows every template of <c>content/UI_New/Examples</c>, in English and in Korean. They are composed of the shared blocks alone, so a
/// new one needs no code, unless there are lists in it to fill.
/// </summary>
internal static class Example
{
    private const string Folder = "UI_New/Examples";

    public static IEnumerable<Exhibit> FindAll()
    {
        var folder = Path.Combine(Options.Content, Folder.ToLowerInvariant());
        if (!Directory.Exists(folder)) yield break;
        foreach (var file in Directory.EnumerateFiles(folder, "*.template"))
        {
            var name = Path.GetFileNameWithoutExtension(file);
            yield return new Exhibit(name, "Composed of the shared blocks", stage => Show(stage, name));
            yield return new Exhibit(name + "-korean", "The same in Korean", stage => Korean.Translate(Show(stage, name)));
        }
    }

    private static Rect Show(Stage stage, string name)
    {
        var page = new Page(stage);
        var root = (Rect)Assets.Load<SceneObject>($"{Folder}/{name}")!.Copy(page.Root).Transform;
        if (Lists.All.TryGetValue(name, out var fill)) fill(root);
        return root;
    }
}
