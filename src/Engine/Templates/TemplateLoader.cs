namespace Engine;

/// <summary>
/// Builds templates when they are first asked for. The original is kept asleep; what is added to it shows in all later copies.
/// </summary>
[AssetLoader(TemplateNode.ObjectExtension)]
internal sealed class TemplateLoader : AssetLoader
{
    /// <summary>Templates that are being built; those that they refer to may refer back to them.</summary>
    private static readonly Dictionary<string, SceneObject> s_building = [];

    protected internal override bool Makes(Type type) => type == typeof(SceneObject) || type.IsAssignableTo(typeof(Component));

    protected internal override object? Read(AssetFile file, Type type)
    {
        if (type != typeof(SceneObject)) return file.As<SceneObject>()?.GetComponent(type);
        if (s_building.TryGetValue(file.Path, out var begun)) return begun;
        try
        {
            var builder = new TemplateBuilder(new StoredSource(file.Path));
            return builder.Build(TemplateNode.FromBytes(file.Bytes), root => s_building.Add(file.Path, root));
        }
        finally
        {
            s_building.Remove(file.Path);
        }
    }
}
