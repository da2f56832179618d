/*
 * Compares by quality, then summed passive levels, then level, then family; a later key counts
 * only when the earlier ones tie.
 */
using DB.game;
using UIExtension;

namespace Game;

/// <summary>The order of guardians that are to join others.</summary>
public partial class GuardianComposeOnlyCompare : GuardianCompare
{
    public override SortOrderType orderType => SortOrderType.None;

    public override string GetOrderText() => TextExtension.GetText(700763);

    protected override int CompareKeys(t_guardian x, t_guardian y) =>
        (Quality(x), Passives(x), x.level, Family(x)).CompareTo((Quality(y), Passives(y), y.level, Family(y)));
}
