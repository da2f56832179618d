/*
 * Turns the visible tree of a page into a dictionary from the path of each part to a short text
 * about its look. Look walks the tree and names the parts, and Describe writes the text from a
 * part's own components. Equals compares two looks strictly and serves to see whether a page has
 * come to rest. OtherThan lists the differences for a reader and leaves out the exceptions, which
 * cover the named part and whatever lies below it.
 */
using System.Text.RegularExpressions;
using Engine.Tweens;
using Engine.UI;

namespace Game.Tests.Frame;

/// <summary>What a page shows, part by part, to compare it with how it looks at another time.</summary>
internal sealed partial class PageLook(UIScene? page)
{
    /// <summary>What may look otherwise, and why.</summary>
    private static readonly (string Part, string Why)[] s_exceptions =
    [
        ("/Foot/Ready/", "Whoever was away for a while has come into the room."),
        ("/Foot/Good/", "The connection is told from time to time."),
        ("/Foot/Warning/", "So is a slow one."),
        ("/Foot/Bad/", "And one that is slower still."),
        ("/Foot/Worst/", "And the slowest."),
        ("/Foot/BtnRefresh/", "It counts the seconds until it can be pressed again."),
        ("/Talk/Line/", "Somebody has said something, or the chat has only just begun to listen."),
        ("/Banner/", "Comes from the web when it comes."),
        ("/Names/", "Those of the first in the rankings come with their figures."),
        ("/Standing/", "Rank and season come with the channel's answer, which a busy machine keeps waiting."),
    ];

    /// <summary>
    /// ToDictionary throws on a repeated key, so Look has to give each part a path of its own.
    /// Without a page the look is empty.
    /// </summary>
    private readonly Dictionary<string, string> _parts = page == null ? [] : Look(page.Transform, "").ToDictionary();

    /// <summary>
    /// Order counts here, since the pairs are compared one after the other: two parts that changed
    /// places make the looks unequal, though OtherThan would report nothing.
    /// </summary>
    public bool Equals(PageLook other) => _parts.SequenceEqual(other._parts);

    /// <summary>What looks otherwise, with both looks.</summary>
    public IEnumerable<string> OtherThan(PageLook other) =>
        from part in _parts.Keys.Union(other._parts.Keys)
        let looks = (Here: _parts.GetValueOrDefault(part, "nothing"), There: other._parts.GetValueOrDefault(part, "nothing"))
        where looks.Here != looks.There && !Array.Exists(s_exceptions, exception => (part + "/").Contains(exception.Part))
        select $"{part}: {looks.Here} instead of {looks.There}";

    private static IEnumerable<KeyValuePair<string, string>> Look(Transform above, string path)
    {
        // A switched-off part is left out with all that is below it.
        var parts = above.Children.Where(static part => part.Owner.ActiveSelf);
        // Rows serve again in another order.
        if (path.EndsWith("Viewport/Content")) parts = parts.OrderByDescending(static part => MathF.Round(part.LocalPosition.Y)).ThenBy(static part => MathF.Round(part.LocalPosition.X));
        // Holds the names seen so far under this parent, to number those that repeat. Skipped
        // parts are not entered and use up no number.
        var names = new List<string>();
        foreach (var part in parts.ToArray())
        {
            // What has faded is as good as gone.
            if (part.GetComponent<CanvasGroup>() is { Alpha: 0 } || part is { ChildCount: 0 } && part.GetComponent<Image>() is { Color.A: 0, HitTarget: false }) continue;
            names.Add(part.Name);
            // The first Row keeps its name, the second becomes Row2 and the third Row3. The
            // numbers follow the order above, which for scrolled rows is from top to bottom and
            // then from left to right.
            var own = $"{path}/{part.Name}{(names.Count(name => name == part.Name) is > 1 and var same ? same : "")}";
            yield return new(own, Describe(part));
            foreach (var below in Look(part, own)) yield return below;
        }
    }

    private static string Describe(Transform part)
    {
        // What pulses begins anew.
        if (part.GetComponent<Tweener>() is { Loop: not LoopStyle.Once }) return $"{part.GetComponent<Image>()?.Sprite?.Name} pulses";
        // One decimal is enough: a scale that is off by a hair at the end of a movement should not
        // count as another look.
        var look = $"x {part.LocalScale.X:0.0}";
        if (part.GetComponent<CanvasGroup>() is { } group) look += $", seen {group.Alpha:0.0}";
        if (part.GetComponent<Selectable>() is { } control) look += control.IsInteractable ? ", can be pressed" : ", cannot be pressed";
        if (part.GetComponent<Toggle>() is { IsOn: true }) look += ", on";
        // Times are cut out because they run on between two looks; the words around them still
        // count.
        if (part.GetComponent<TextGraphic>() is { } text) look += $", '{Times().Replace(text.Text, "")}' {text.Color}";
        if (part.GetComponent<Image>() is { } image) look += $", {image.Sprite?.Name} {image.FillAmount:0.0} {image.Color}";
        // Only whether there is a picture is told, not which one.
        if (part.GetComponent<RawImage>() is { } picture) look += picture.Texture == null ? ", no picture" : ", a picture";
        return look;
    }

    /// <summary>
    /// Matches clock times such as 1:05:30 and spans such as 2 h 15 min, so that "2 h 15 min left"
    /// is compared as "left".
    /// </summary>
    [GeneratedRegex(@"\d+ ?: ?\d\d( ?: ?\d\d)?|(\d+ (d|h|min|s)\b ?)+")]
    private static partial Regex Times();
}
