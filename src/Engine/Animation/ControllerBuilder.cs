/*
 * Turns a tree of description nodes into a linked controller. Build sorts the top nodes into
 * parameters and layers, and each layer descends through BuildMachine into states, transitions,
 * events and behaviours. Text, Number and the layer's constructor throw on bad input, and Build
 * catches that for each top node. The clip folder is kept in a field during a build, so one
 * builder must not run two builds at once.
 */
using System.Globalization;

namespace Engine;

/// <summary>
/// Builds a controller from its description: parameters by kind, layers of states and machines, the ways between them as "To".
/// Any other element in a state or machine is a behaviour, with its fields as attributes.
/// </summary>
public sealed class ControllerBuilder(ITemplateSource source)
{
    private readonly TemplateBuilder _fields = new(source);
    private string _clips = "";

    /// <summary>Null when the description cannot be built; the source has heard why.</summary>
    public AnimationController? Build(TemplateNode node)
    {
        _clips = node.Attribute("clips") is { Length: > 0 } folder ? folder + "/" : "";
        var parameters = new List<AnimationParameter>();
        var layers = new List<AnimationLayer>();
        foreach (var child in node.Children)
        {
            try
            {
                if (Enum.TryParse<ParameterKind>(child.Name, out var kind)) parameters.Add(new(Text(child, "name"), kind, Number(child, "value")));
                else if (child.Name == "Layer") layers.Add(BuildLayer(child));
                else source.Report(child.Line, $"A controller has no {child.Name}.");
            }
            catch (Exception error) when (error is ArgumentException or FormatException)
            {
                // A fault anywhere inside a layer drops that whole layer and is reported at the
                // layer's own line; the nodes after it are still built.
                source.Report(child.Line, error.Message);
            }
        }
        if (layers.Count > 0) return new AnimationController([.. parameters], [.. layers]);
        source.Report(node.Line, "A controller needs a layer.");
        return null;
    }

    /// <summary>
    /// The machine tree is complete before the constructor links it, so a transition may name a
    /// state written further down. An unknown target throws here.
    /// </summary>
    private AnimationLayer BuildLayer(TemplateNode node) => new(BuildMachine(node))
    {
        Weight = Number(node, "weight", 1),
        Bones = List(node, "bones"),
    };

    /// <summary>
    /// The spreads run their queries at once, so faults in nested nodes surface while Build can
    /// still catch them.
    /// </summary>
    private AnimationMachine BuildMachine(TemplateNode node) => new(Text(node, "name"))
    {
        States = [.. Children(node, "State").Select(BuildState)],
        Machines = [.. Children(node, "Machine").Select(BuildMachine)],
        Transitions = [.. Children(node, "To").Select(BuildTransition)],
        Behaviours = [.. BuildBehaviours(node)],
    };

    private AnimationState BuildState(TemplateNode node)
    {
        var name = Text(node, "name");
        // Clips and BlendAt come from this one list, so their lengths agree, as linking demands.
        // Two Clip nodes at 0 and 1 give two clips and [0, 1]; with none, the state gets one clip,
        // named by "clip" or else by the state itself, and BlendAt stays empty.
        var blended = Children(node, "Clip").ToList();
        return new AnimationState(name)
        {
            Tag = Text(node, "tag", ""),
            Clips = [.. blended.Count > 0 ? blended.Select(clip => LoadClip(clip, Text(clip, "name"))) : [LoadClip(node, Text(node, "clip", name))]],
            BlendBy = Text(node, "blendBy", ""),
            BlendAt = [.. blended.Select(clip => Number(clip, "at"))],
            Speed = Number(node, "speed", 1),
            SpeedBy = Text(node, "speedBy", ""),
            TimeBy = Text(node, "timeBy", ""),
            Transitions = [.. Children(node, "To").Select(BuildTransition)],
            Events = [.. Children(node, "Event").Select(BuildEvent)],
            Behaviours = [.. BuildBehaviours(node)],
        };
    }

    /// <summary>
    /// Flags count only when written exactly "true"; "True" reads as false.
    /// </summary>
    private static StateTransition BuildTransition(TemplateNode node) => new()
    {
        To = Text(node, "state"),
        Conditions = TransitionCondition.ParseAll(Text(node, "when", "")),
        After = Number(node, "after"),
        Fade = Number(node, "fade", 0.1f),
        FadeIsShare = Text(node, "share", "") == "true",
        StartAt = Number(node, "startAt"),
        Again = Text(node, "again", "") == "true",
    };

    /// <summary>
    /// Without "active" the value is null and the event leaves the object's activity alone; any
    /// text but "true" switches it off.
    /// </summary>
    private static StateEvent BuildEvent(TemplateNode node) => new()
    {
        Time = Number(node, "time"),
        Target = Text(node, "object", ""),
        Active = node.Attribute("active") is { } active ? active == "true" : null,
        Method = Text(node, "call", ""),
    };

    private IEnumerable<StateBehaviour> BuildBehaviours(TemplateNode node)
    {
        foreach (var child in node.Children)
        {
            if (child.Name is "State" or "Machine" or "To" or "Clip" or "Event") continue;
            if (Classes.Find(child.Name) is not { IsAbstract: false } type || !type.IsSubclassOf(typeof(StateBehaviour)))
            {
                source.Report(child.Line, $"There is no state behaviour {child.Name}.");
                continue;
            }
            // Also reaches constructors that are not public.
            var behaviour = (StateBehaviour)Activator.CreateInstance(type, nonPublic: true)!;
            _fields.SetFields(ref behaviour, child);
            yield return behaviour;
        }
    }

    /// <summary>A missing clip is reported and stood in for, so that the rest of the controller works.</summary>
    private AnimationClip LoadClip(TemplateNode node, string name)
    {
        var path = name.StartsWith('@') ? name[1..] : _clips + name;
        return source.Load<AnimationClip>(path, node.Line) ?? new AnimationClip(name, 31, 30, loop: false);
    }

    private static IEnumerable<TemplateNode> Children(TemplateNode node, string name) => node.Children.Where(child => child.Name == name);

    private static string Text(TemplateNode node, string name, string? fallback = null) =>
        node.Attribute(name) ?? fallback ?? throw new FormatException($"{node.Name} needs \"{name}\".");

    /// <summary>
    /// Blank entries vanish: "a, ,b" gives two names.
    /// </summary>
    private static string[] List(TemplateNode node, string name) =>
        node.Attribute(name)?.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries) ?? [];

    /// <summary>
    /// Only an absent attribute takes the fallback; one that is there but unreadable, even empty,
    /// throws. The invariant culture keeps "0.5" the same on every machine.
    /// </summary>
    private static float Number(TemplateNode node, string name, float fallback = 0)
    {
        if (node.Attribute(name) is not { } text) return fallback;
        return float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException($"{name}=\"{text}\" is no number.");
    }
}
