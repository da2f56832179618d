using MonsterRow = TBL.MonsterTable.Monster;

namespace Service;

/// <summary>Who stands at one of the places of a level's group.</summary>
internal readonly record struct Standing(int Group, MonsterRow Row, short Level, bool IsBoss = false)
{
    /// <summary>Those whom parallel columns of a table name; the rest of a column is empty.</summary>
    public static IEnumerable<Standing> Of(int[] groups, int[] monsters, Func<int, short> levelOf, Func<int, bool>? isBoss = null)
    {
        for (var i = 0; i < monsters.Length; i++)
            if (MonsterRow.Map_.TryGetValue(monsters[i], out var row)) yield return new Standing(groups[i], row, levelOf(i), isBoss?.Invoke(i) == true);
    }
}
