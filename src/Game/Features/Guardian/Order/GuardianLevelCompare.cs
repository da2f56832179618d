/*
 * Compares by level first; quality, family and summed passive levels decide in turn only between
 * guardians of equal level.
 */
using DB.game;
using UIExtension;

namespace Game;

public partial class GuardianLevelCompare : GuardianCompare
{
    public override SortOrderType orderType => SortOrderType.Level;

    public override string GetOrderText() => TextExtension.GetText(100003);

    protected override int CompareKeys(t_guardian x, t_guardian y) =>
        (x.level, Quality(x), Family(x), Passives(x)).CompareTo((y.level, Quality(y), Family(y), Passives(y)));
}
