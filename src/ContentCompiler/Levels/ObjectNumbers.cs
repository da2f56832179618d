using ContentCompiler.Models;

namespace ContentCompiler.Levels;

/// <summary>Gives every object of a level the number by which the client and the servers name it.</summary>
internal sealed class ObjectNumbers(Node level)
{
    /// <summary>From here on are those that no table numbers, such as the second barrel and triggers.</summary>
    private const int FirstFree = 100001;

    private readonly HashSet<int> _chosen = [.. Chosen(level)];
    private readonly HashSet<int> _taken = [];
    private int _free = FirstFree;

    /// <summary>The number that was chosen, or that of the object's row, which the first of a row has, or a free one.</summary>
    public int Take(Node node, int chosen, int row = 0)
    {
        if (chosen != 0) return _taken.Add(chosen) ? chosen : throw node.Error($"There is an object {chosen} already.");
        if (row != 0 && !_chosen.Contains(row) && _taken.Add(row)) return row;
        while (_chosen.Contains(_free) || !_taken.Add(_free)) _free++;
        return _free;
    }

    private static IEnumerable<int> Chosen(Node node) =>
        node.Children.SelectMany(child => child.Kind is "group" or "stroll" ? Chosen(child) : Chosen(child).Prepend(child.Id("id", 0)));
}
