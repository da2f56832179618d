using System.Reflection;
using Engine;
using Game;
using ZozivuVIR;

namespace ContentCompiler.LooseEnds;

/// <summary>
/// Finds components that no template has and no code makes, and their links to objects and assets that no template sets and no code fills: what
/// they are for is never seen. Those that are meant to wait are marked with the reason.
/// </summary>
internal sealed class LooseParts
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly GameCode _code = new(typeof(UIWidget).Assembly);
    private readonly GameSources _sources;

    /// <summary>What templates set of each class; those of derived ones count for it, too.</summary>
    private readonly Dictionary<Type, HashSet<string>> _set = [];

    /// <summary>The first template that has a class, and the line.</summary>
    private readonly Dictionary<Type, (string Asset, int Line)> _places = [];

    /// <param name="templates">By the paths of their assets.</param>
    public LooseParts(GameSources sources, IEnumerable<(string Asset, FileInfo File)> templates)
    {
        _sources = sources;
        foreach (var (asset, template) in templates.AsParallel().AsOrdered().Select(template => (template.Asset, TemplateNode.FromBytes(File.ReadAllBytes(template.File.FullName))))) Note(template, asset);
    }

    public IEnumerable<Problem> Find()
    {
        var components = typeof(UIWidget).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Component))).ToArray();
        var made = components.Where(_code.Makes).SelectMany(Lineage).ToHashSet();
        return components.SelectMany(type => Check(type, _set.ContainsKey(type) || made.Contains(type)));
    }

    private IEnumerable<Problem> Check(Type type, bool isUsed)
    {
        FieldInfo[] loose = [.. type.GetFields(Own).Where(field => IsLink(field) && !IsSet(type, field))];
        if (Waits(type))
        {
            if (isUsed && loose.Length == 0) yield return _sources.Problem(type, null, $"{type.Name} does not wait any more: remove the mark.");
        }
        else if (isUsed || type.IsAbstract)
        {
            foreach (var field in loose.Where(field => !Waits(field)))
                yield return Unset(type, field.Name);
            foreach (var field in type.GetFields(Own).Except(loose).Where(Waits))
                yield return _sources.Problem(type, field.Name, $"{type.Name}.{field.Name} does not wait any more: remove the mark.");
        }
        else yield return _sources.Problem(type, null, $"No template has {type.Name}, and no code makes it: add it to one, or say why it waits with [Waiting].");
    }

    /// <summary>Tells it where the template could set it, if there is one.</summary>
    private Problem Unset(Type type, string field)
    {
        var declared = _sources.Problem(type, field, $"Nothing sets {type.Name}.{field}: name it in a template, or say why it waits with [Waiting].");
        return _places.TryGetValue(type, out var place) && _sources.FindTemplate(place.Asset) is { } template
            ? new Problem(template, place.Line, true, $"{type.Name} sets no {field}: name it here, or say why it waits with [Waiting] at {declared.File}({declared.Line}).")
            : declared;
    }

    private static bool Waits(MemberInfo member) => member.IsDefined(typeof(WaitingAttribute), inherit: false);

    private static bool IsLink(FieldInfo field)
    {
        var type = field.FieldType;
        if (type.IsArray) type = type.GetElementType()!;
        else if (type.IsGenericType) type = type.GetGenericArguments()[0];
        return type.IsSubclassOf(typeof(EngineObject)) && (field.IsPublic || field.IsDefined(typeof(AuthoredAttribute)));
    }

    /// <summary>A template may name a class that the component derives from.</summary>
    private bool IsSet(Type type, FieldInfo field) => _code.Fills(field) || Lineage(type).Any(part => _set.TryGetValue(part, out var set) && set.Contains(Bare(field.Name)));

    /// <summary>Templates leave out the line before a name, and the capital.</summary>
    private static string Bare(string name) => name.TrimStart('_').ToLowerInvariant();

    private static IEnumerable<Type> Lineage(Type component)
    {
        for (var type = component; type != null && type != typeof(Component); type = type.BaseType) yield return type;
    }

    private void Note(TemplateNode node, string asset)
    {
        if (Classes.Find(node.Name) is { } type)
        {
            _places.TryAdd(type, (asset, node.Line));
            string[] names = [.. node.Attributes.Select(attribute => attribute.Name).Concat(node.Children.Select(child => child.Name)).Select(Bare)];
            foreach (var part in Lineage(type))
            {
                if (!_set.TryGetValue(part, out var set)) _set.Add(part, set = []);
                set.UnionWith(names);
            }
        }
        foreach (var child in node.Children) Note(child, asset);
    }
}
