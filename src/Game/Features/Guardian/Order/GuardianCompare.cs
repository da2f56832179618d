using DB.game;

namespace Game;

/// <summary>An order of the player's guardians: the equipped and the selected one lead it, whatever its direction.</summary>
public abstract partial class GuardianCompare : IComparer<t_guardian>
{
    public GuardianUid equipGuardianUId;
    public GuardianUid selectGuardianUId;
    public bool ascendingOrder;

    public int Compare(t_guardian? x, t_guardian? y)
    {
        if (x is null || y is null) return (x is null).CompareTo(y is null);
        var pinned = Pin(equipGuardianUId, x, y);
        if (pinned == 0) pinned = Pin(selectGuardianUId, x, y);
        if (pinned == 0) pinned = CompareUse(x, y);
        if (pinned != 0) return pinned;
        var order = CompareKeys(x, y);
        if (order == 0) order = x.guardian_uid.CompareTo(y.guardian_uid);
        return ascendingOrder ? order : -order;
    }

    public abstract SortOrderType orderType { get; }

    /// <summary>The order's name on the button that sorts.</summary>
    public virtual string GetOrderText() => "";

    /// <summary>What leads after the pinned ones, in both directions.</summary>
    protected virtual int CompareUse(t_guardian x, t_guardian y) => 0;

    /// <summary>Smaller first.</summary>
    protected abstract int CompareKeys(t_guardian x, t_guardian y);

    protected static int Quality(t_guardian guardian) => guardian.tblGuardian?.Quality ?? 0;

    protected static int Family(t_guardian guardian) => guardian.tblGuardian?.GroupID ?? 0;

    protected static int Passives(t_guardian guardian) => guardian.passive_level.Sum(level => level);

    private static int Pin(GuardianUid pinned, t_guardian x, t_guardian y) =>
        pinned == default ? 0 : (y.guardian_uid == pinned).CompareTo(x.guardian_uid == pinned);
}
