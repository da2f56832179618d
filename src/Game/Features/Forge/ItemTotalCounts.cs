using DB;

namespace Game;

/// <summary>How many of everything the player holds, counted in one go for all recipes that ask for it.</summary>
/// <param name="countsWorn">What is worn can be used, too.</param>
public sealed class ItemTotalCounts(bool countsWorn)
{
    private readonly Dictionary<int, int> _counts = [];

    public int this[int item] => _counts.GetValueOrDefault(item);

    public void Update()
    {
        _counts.Clear();
        foreach (var stack in RecordHost.Player.consume_inventory) Add(stack.item_id, stack.count);
        foreach (var piece in RecordHost.Player.inventory) Add(piece.item_id, 1);
        if (!countsWorn) return;
        foreach (var piece in RecordHost.Player.equipment) Add(piece.item_id, 1);
    }

    private void Add(int item, int count) => _counts[item] = _counts.GetValueOrDefault(item) + count;
}
