/*
 * Gathers timed events as XML elements, clip by clip, and writes them as one table for the whole
 * source file. An Event node can yield up to three entries, for a call, a sound and an effect, and
 * a Steps node yields two footsteps. The entries share one list, whose count also numbers them, so
 * all clips must be added before the table is written.
 */
using System.Globalization;
using System.Xml.Linq;
using Engine;
using Game;

namespace ContentCompiler.Models.Clips;

/// <summary>
/// Collects what happens during the movements of a file: sounds, effects, calls by name, and a footstep wherever a foot comes down.
/// </summary>
/// <param name="pace">That of the clips.</param>
/// <param name="voice">Whose cries are heard, of those in Sounds/Voices.</param>
internal sealed class EventTable(float pace, string voice, ContentJob job)
{
    private const string FootStep = "FootStep";

    /// <summary>How an event says where its sound or effect is, and how long.</summary>
    private static readonly Dictionary<string, string> s_fields = new()
    {
        ["on"] = nameof(AniEvent.parentTransformPath),
        ["pos"] = nameof(AniEvent.localPosition),
        ["turn"] = nameof(AniEvent.localRotation),
        ["scale"] = nameof(AniEvent.localScale),
        ["follows"] = nameof(AniEvent.isPersistentParent),
        ["loops"] = nameof(AniEvent.isSoundLoop),
        ["ends"] = nameof(AniEvent.destroyWhenAniFinish),
        ["lasts"] = nameof(AniEvent.oneTimeLifeTime),
        ["hit"] = nameof(AniEvent.isHitEvent),
    };

    private readonly List<XElement> _events = [];

    public void Add(Node clip)
    {
        var name = clip.Text("name");
        foreach (var child in clip.Children)
        {
            if (child.Kind == "Event") Add(name, child);
            // The left foot comes down as the clip begins, the right one half-way.
            else if (child.Kind == "Steps")
                foreach (var time in (float[])[0, clip.Number("length", 1) / 2]) Add(name, time, Call(FootStep));
        }
    }

    public void Write(string path)
    {
        // A file in which nothing happens gets no table at all.
        if (_events.Count == 0) return;
        var asset = new XElement(nameof(ActorAniEventTable), new XElement(nameof(ActorAniEventTable.aniEvents), _events));
        job.Write(path + TemplateNode.DataExtension, TemplateNode.FromXml(asset).ToBytes());
    }

    private void Add(string clip, Node node)
    {
        var time = node.Number("at", 0);
        if (node.Text("call", "") is { Length: > 0 } call) Add(clip, time, Call(call));
        // A cry comes before a sound: with the voice Person, the cry "Hurt" becomes
        // Sounds/Voices/PersonHurt, and the sound attribute is then not looked at.
        var sound = node.Text("cry", "") is { Length: > 0 } cry ? $"Sounds/Voices/{voice}{cry}" : node.Text("sound", "");
        if (sound.Length > 0) Add(clip, time, [.. Start(node, sound, AniEventType.SoundAsset), .. Place(node)]);
        if (node.Text("effect", "") is { Length: > 0 } effect) Add(clip, time, [.. Start(node, effect, AniEventType.FxAsset), .. Place(node)]);
        node.Finish();
    }

    /// <summary>
    /// Times are divided by the pace to match clips whose frame rate is multiplied by it: at pace
    /// 0.5, an event at 0.6 is written as 1.2. The count is read before the new entry joins the
    /// list, so numbers run on from 1 across the clips.
    /// </summary>
    private void Add(string clip, float time, IEnumerable<XAttribute> what) => _events.Add(new XElement("i",
        new XAttribute(nameof(AniEvent.animationName), clip),
        new XAttribute(nameof(AniEvent.eventTime), (time / pace).ToString("0.####", CultureInfo.InvariantCulture)),
        new XAttribute(nameof(AniEvent.eventID), _events.Count + 1),
        what));

    /// <summary>
    /// Runs only as it is enumerated, so the asset is reported as needed when the caller spreads
    /// the result into its list.
    /// </summary>
    private IEnumerable<XAttribute> Start(Node node, string asset, AniEventType kind)
    {
        job.Need(node.File, node.Line, asset);
        yield return new XAttribute(nameof(AniEvent.eventFunctionName), "OnProcessAniEvent");
        yield return new XAttribute(nameof(AniEvent.aniEventType), kind);
        yield return new XAttribute(nameof(AniEvent.eventObject), "@" + asset);
    }

    private static IEnumerable<XAttribute> Place(Node node)
    {
        // Only attributes that the node has are written; the table says nothing of the others.
        foreach (var (attribute, field) in s_fields)
            if (node.Has(attribute)) yield return new XAttribute(field, node.Text(attribute));
    }

    /// <summary>Who hears of a call depends on what it carries.</summary>
    private static XAttribute[] Call(string call)
    {
        // Without a comma the first part equals the whole call, so this case must come first: a
        // bare "Vibrate" goes to 0String, "Vibrate,3" to 1Int. The parameter keeps the whole text,
        // name and comma included.
        var function = call.Split(',')[0] switch
        {
            var name when name == call => "OnAnimationEvent0String",
            "Vibrate" => "OnAnimationEvent1Int",
            "Slomo" or "SetHide" => "OnAnimationEvent1Float",
            _ => "OnAnimationEvent1String",
        };
        return [new(nameof(AniEvent.eventFunctionName), function), new(nameof(AniEvent.eventFuctionParameter), call)];
    }
}
