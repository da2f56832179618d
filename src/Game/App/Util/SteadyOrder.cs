namespace Game;

/// <summary>
/// Keeps the things of a list where they stand, so that nothing moves away from under the pointer while the player works with them. What is
/// new takes the places of what has gone; the rest of it stands last.
/// </summary>
public sealed class SteadyOrder
{
    private readonly List<ulong> _places = [];

    /// <summary>The list is opened, or the player asks for an order: the next one stays as it is sorted.</summary>
    public void Forget() => _places.Clear();

    /// <param name="sorted">As it would stand in a list that is opened now.</param>
    /// <param name="keyOf">Differs for each of them.</param>
    public void Keep<T>(List<T> sorted, Func<T, ulong> keyOf)
    {
        if (_places.Count > 0) Arrange(sorted, keyOf);
        _places.Clear();
        foreach (var thing in sorted) _places.Add(keyOf(thing));
    }

    private void Arrange<T>(List<T> sorted, Func<T, ulong> keyOf)
    {
        var known = _places.ToHashSet();
        var newcomers = new Queue<T>(sorted.Where(thing => !known.Contains(keyOf(thing))));
        var things = sorted.ToDictionary(keyOf);
        sorted.Clear();
        foreach (var place in _places)
            if (things.TryGetValue(place, out var thing) || newcomers.TryDequeue(out thing)) sorted.Add(thing);
        sorted.AddRange(newcomers);
    }
}
