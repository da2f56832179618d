/*
 * Chooses guardians for the player: those that IsAutoAdd admits are sorted by _autoSelectCompare,
 * and only as many are added as CalculateAutoSelectCount allows.
 */
using DB.game;

namespace Game;

// Fills the groups with those that nobody will miss.
public sealed partial class UIGuardianComposeWidget
{
    private readonly GuardianComposeOnlyCompare _autoSelectCompare = new() { ascendingOrder = true };
    private readonly List<t_guardian> _tempAutoSelectGuardianList = [];

    /// <summary>How many would be added: never so many that a group is only begun. 0 or less for nobody.</summary>
    public int CalculateAutoSelectCount()
    {
        var empty = GetEmptySlotCount();
        var candidates = 0;
        foreach (var guardian in List.guardianList)
            if (IsAutoAdd(guardian)) candidates++;
        if (empty < 1 || candidates < 1) return 0;
        if (empty < candidates) return empty;
        var filled = _targetComposeGroup.Length * UIGuardianComposeGroup.Places - empty;
        // Rounds the filled places down to a multiple of four. With 3 filled and 6 candidates, 9
        // becomes 8, so 5 are added; with 1 filled and 2 candidates the result is -1, which means
        // nobody.
        return (filled + candidates) / UIGuardianComposeGroup.Places * UIGuardianComposeGroup.Places - filled;
    }

    public bool IsAutoAdd(t_guardian addGuardian) =>
        addGuardian is { tblGuardian.ComposeAutoSelection: true, IsImportant: false } && IsAdd(addGuardian, false);

    private void OnClick_AutoSelect()
    {
        var count = CalculateAutoSelectCount();
        if (count <= 0) return;
        // The candidates are copied before anyone is added, because adding changes the slot states
        // that IsAutoAdd reads.
        _tempAutoSelectGuardianList.AddRange(List.guardianList.Where(IsAutoAdd));
        _tempAutoSelectGuardianList.Sort(_autoSelectCompare);
        foreach (var guardian in _tempAutoSelectGuardianList.Take(count))
            if (!AddGuardian(guardian)) break;
        _tempAutoSelectGuardianList.Clear();
    }
}
