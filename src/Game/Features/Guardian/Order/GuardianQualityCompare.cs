/*
 * Compares by quality first; family, summed passive levels and level decide in turn only between
 * guardians of equal quality.
 */
using DB.game;
using UIExtension;

namespace Game;

public partial class GuardianQualityCompare : GuardianCompare
{
    public override SortOrderType orderType => SortOrderType.Quality;

    public override string GetOrderText() => TextExtension.GetText(700763);

    protected override int CompareKeys(t_guardian x, t_guardian y) =>
        (Quality(x), Family(x), Passives(x), x.level).CompareTo((Quality(y), Family(y), Passives(y), y.level));
}
