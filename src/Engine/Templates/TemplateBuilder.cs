namespace Engine;

/// <summary>
/// Builds the objects that a template describes. Mistakes are reported and cost what they concern: a component, a field, a
/// reference. First the whole tree, then the fields, since they refer to each other.
/// </summary>
public sealed class TemplateBuilder(ITemplateSource source)
{
    private readonly List<(Component Component, TemplateNode Node)> _components = [];
    private readonly List<string> _missing = [];
    private SceneObject? _root;

    internal ITemplateSource Source => source;

    /// <summary>Builds an object that stays asleep, as the original of copies.</summary>
    /// <param name="begun">Hears of the root before it is filled, so that templates may refer to each other in a circle.</param>
    public SceneObject Build(TemplateNode node, Action<SceneObject>? begun = null)
    {
        _root = Begin(node, null);
        begun?.Invoke(_root);
        Fill(_root, node, hasParts: IsUse(node));
        foreach (var (component, fields) in _components)
        {
            var target = component;
            SetFields(ref target, fields);
        }
        return _root;
    }

    /// <summary>Reads a data asset, whose element is named after its class.</summary>
    public DataAsset BuildData(TemplateNode node)
    {
        if (Classes.Find(node.Name) is not { IsAbstract: false } type || !type.IsSubclassOf(typeof(DataAsset)))
            throw new InvalidDataException($"There is no data asset {node.Name}.");
        var asset = (DataAsset)Activator.CreateInstance(type)!;
        SetFields(ref asset, node);
        return asset;
    }

    /// <summary>The object at a path from the root, "/" being the root itself.</summary>
    internal SceneObject? Find(string path) => path == "/" ? _root : _root?.Transform.Find(path.TrimStart('/'))?.Owner;

    internal void SetFields<T>(ref T target, TemplateNode node) where T : IAuthored
    {
        foreach (var (name, text, line) in node.Attributes) Set(ref target, new AuthoredValue(this, name, text, line), node);
        foreach (var child in node.Children) Set(ref target, new AuthoredValue(this, child.Name, child.Text, child.Line, child), node);
        target.ListMissing(_missing);
        foreach (var name in _missing) source.Report(node.Line, $"{node.Name} lacks {name}, which must name an object.");
        _missing.Clear();
    }

    private static void Set<T>(ref T target, in AuthoredValue value, TemplateNode node) where T : IAuthored
    {
        try
        {
            if (!target.SetAuthored(value.Name, value)) value.Report($"{node.Name} has no field {value.Name}.");
        }
        catch (Exception error)
        {
            value.Report($"{node.Name}.{value.Name}: {error.Message}");
        }
    }

    /// <summary>Makes the object itself: empty, or as a copy of another template.</summary>
    private SceneObject Begin(TemplateNode node, Transform? parent)
    {
        var use = node.Attribute("use");
        var used = use is null ? null : source.Load<SceneObject>(use.TrimStart('@'), node.Line);
        return used ? Copying.Run(used, Scenes.Templates, parent) : new SceneObject("", parent, new Transform(), Scenes.Templates);
    }

    /// <param name="hasParts">The object comes from another template, so that its children are changed instead of added.</param>
    private void Fill(SceneObject target, TemplateNode node, bool hasParts)
    {
        foreach (var (name, value, line) in node.Attributes)
            if (!SetOwnValue(target, name, value)) source.Report(line, $"{name}=\"{value}\" says nothing about an object.");

        var met = new Dictionary<Type, int>();
        foreach (var child in node.Children)
        {
            if (child.Name == "o") FillChild(target, child, hasParts);
            else if (FindOrAdd(target, child, met) is { } component) _components.Add((component, child));
        }
    }

    private void FillChild(SceneObject parent, TemplateNode node, bool hasParts)
    {
        var name = node.Attribute("name") ?? "";
        if (hasParts && parent.Transform.Find(name) is { } part)
        {
            if (IsUse(node)) source.Report(node.Line, $"The template that is used has a part {name} already, which cannot become another one.");
            Fill(part.Owner, node, hasParts: true);
        }
        else if (name.Contains('/')) source.Report(node.Line, $"There is no object {name} to change.");
        else Fill(Begin(node, parent.Transform), node, IsUse(node));
    }

    private static bool IsUse(TemplateNode node) => node.Attribute("use") is not null;

    private static bool SetOwnValue(SceneObject target, string name, string value)
    {
        switch (name)
        {
            case "use": return true;
            // A path only tells which part of a used template is meant.
            case "name" when value.Contains('/'): return true;
            case "name": target.Name = value; return true;
            case "tag": target.Tag = value; return true;
            case "layer" when int.TryParse(value, out var layer) && layer is >= 0 and < 32: target.Layer = layer; return true;
            case "active" when bool.TryParse(value, out var active): target.SetActive(active); return true;
            default: return false;
        }
    }

    /// <summary>
    /// The nth element of a class means the nth component of it, if the object has so many already. Those of derived classes count too,
    /// so that whoever uses a template need not know how special its parts are.
    /// </summary>
    private Component? FindOrAdd(SceneObject target, TemplateNode node, Dictionary<Type, int> met)
    {
        var type = Classes.Find(node.Name);
        if (type is null || !type.IsSubclassOf(typeof(Component)) || type.IsAbstract)
        {
            source.Report(node.Line, $"There is no component {node.Name}.");
            return null;
        }
        if (type == typeof(Transform)) return target.Transform;
        var skip = met.GetValueOrDefault(type);
        met[type] = skip + 1;
        foreach (var component in target.Components)
            if (type.IsInstanceOfType(component) && skip-- == 0) return component;
        try
        {
            return target.AddComponent(type);
        }
        catch (Exception error)
        {
            source.Report(node.Line, $"{node.Name} cannot be made: {(error.InnerException ?? error).Message}");
            return null;
        }
    }
}
