using System.Numerics;
using Engine.UI;

namespace Game.Tests.Wandering;

/// <summary>Sees what a click would reach, wherever it is on the screen.</summary>
internal static class Eyes
{
    private const int Columns = 40, Rows = 30;

    /// <summary>All that can be pressed or pulled, by names that stay the same in another play, and where: pixels of the window.</summary>
    public static Dictionary<string, Vector2> Look()
    {
        var places = new Dictionary<Transform, Vector2>();
        var hits = new List<SceneObject>();
        foreach (var place in Grid())
        {
            hits.Clear();
            var onScreen = Screen.FromWindow(place);
            Host.Current.Pointer.FindHits(onScreen with { Y = Screen.Height - onScreen.Y }, hits);
            if (hits is not [var top, ..] || (top.GetComponentInParent<IPointerClick>() ?? (object?)top.GetComponentInParent<IDrag>()) is not Component thing) continue;
            if (thing is not Selectable { IsInteractable: false }) places.TryAdd(thing.Transform, place);
        }
        var seen = new Dictionary<string, Vector2>();
        foreach (var (thing, place) in places)
        {
            var (name, count) = (NameOf(thing), 1);
            for (var own = name; !seen.TryAdd(own, place);) own = $"{name}#{++count}";
        }
        return seen;
    }

    /// <summary>Without the number among those that bear the same name.</summary>
    public static string KindOf(string name) => name.Split('#')[0];

    private static IEnumerable<Vector2> Grid() =>
        from row in Enumerable.Range(0, Rows)
        from column in Enumerable.Range(0, Columns)
        select new Vector2((column + 0.5f) * Host.Current.Settings.Window.Width / Columns, (row + 0.5f) * Host.Current.Settings.Window.Height / Rows);

    private static string NameOf(Transform thing)
    {
        var names = new List<string>();
        for (var part = thing; part != null && names.Count < 4; part = part.Parent) names.Insert(0, part.Name);
        return string.Join('/', names).Replace(' ', '_').Replace('#', '_').Replace(';', '_');
    }
}
