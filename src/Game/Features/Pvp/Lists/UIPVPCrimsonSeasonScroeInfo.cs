using Engine.UI;
using TBL.PvpCrimsonBattle;

namespace Game;

/// <summary>The points of the season that each place on the duel's ladder brings every night.</summary>
public sealed partial class UIPVPCrimsonSeasonScroeInfo : UIPopup
{
    [Authored] private ListView mLoopListView = null!;

    public void Init() => mLoopListView.Show<UIPVPCrimsonSeasonScroeInfoSlot>(SeasonPoint.Array_.Length, static (row, i) => row.Init(SeasonPoint.Array_[i]), fromTop: true);
}
