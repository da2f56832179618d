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

    public LooseParts(GameSources sources, IEnumerable<FileInfo> templates)
    {
        _sources = sources;
        foreach (var template in templates.AsParallel().Select(file => TemplateNode.FromBytes(File.ReadAllBytes(file.FullName)))) Note(template);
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
                yield return _sources.Problem(type, field.Name, $"Nothing sets {type.Name}.{field.Name}: name it in a template, or say why it waits with [Waiting].");
            foreach (var field in type.GetFields(Own).Except(loose).Where(Waits))
                yield return _sources.Problem(type, field.Name, $"{type.Name}.{field.Name} does not wait any more: remove the mark.");
        }
        else yield return _sources.Problem(type, null, $"No template has {type.Name}, and no code makes it: add it to one, or say why it waits with [Waiting].");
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

    private void Note(TemplateNode node)
    {
        if (Classes.Find(node.Name) is { } type)
        {
            string[] names = [.. node.Attributes.Select(attribute => attribute.Name).Concat(node.Children.Select(child => child.Name)).Select(Bare)];
            foreach (var part in Lineage(type))
            {
                if (!_set.TryGetValue(part, out var set)) _set.Add(part, set = []);
                set.UnionWith(names);
            }
        }
        foreach (var child in node.Children) Note(child);
    }
}
