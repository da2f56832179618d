using Engine;

namespace ContentCompiler;

/// <summary>What a row expects to find under a name.</summary>
/// <param name="Extensions">One of these ends the compiled file.</param>
/// <param name="Folder">Where all of the kind lie.</param>
/// <param name="IsNamedInFolder">The game puts the folder before the name. Other kinds are named by a whole path, or by their file's name alone.</param>
internal sealed record AssetKind(string Name, string[] Extensions, string Folder = "", bool IsNamedInFolder = false)
{
    private static readonly AssetKind[] s_all =
    [
        new("Object", [TemplateNode.ObjectExtension]),
        new("Sound", [TemplateNode.ObjectExtension], "Sounds/"),
        new("Controller", [ControllerLoader.Extension]),
        new("Picture", [".png", ".jpg"]),
        new("Video", [".video"]),
        new("Scene", [TemplateNode.SceneExtension], "Scenes/", IsNamedInFolder: true),
        new("Level", [".bytes"], "ScriptTable/English/", IsNamedInFolder: true),
        new("HeadSign", [TemplateNode.ObjectExtension], "FX_Prefabs/FX_HeadFunction/", IsNamedInFolder: true),
        new("TutorialPages", [TemplateNode.ObjectExtension], "UI_New/Widgets/Tutorial_Contents/", IsNamedInFolder: true),
    ];

    public static AssetKind? Find(string? name) => Array.Find(s_all, kind => kind.Name == name);
}
