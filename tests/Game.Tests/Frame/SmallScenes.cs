namespace Game.Tests.Frame;

/// <summary>Stands in for the scenes on the way to a world: each holds an object with a child.</summary>
internal static class SmallScenes
{
    public static string Folder { get; } = Make();

    private static string Make()
    {
        var folder = Directory.CreateTempSubdirectory("game-scenes-").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
        foreach (var name in (ReadOnlySpan<string>)["AppVerifying", "Login", "CharacterSelect", "Harbour"])
        {
            var scene = TemplateNode.FromXml(System.Xml.Linq.XElement.Parse($"""<scene><o name="{name}"><o name="Child"/></o></scene>"""));
            File.WriteAllBytes(Path.Combine(folder, name + TemplateNode.SceneExtension), scene.ToBytes());
        }
        return folder;
    }
}
