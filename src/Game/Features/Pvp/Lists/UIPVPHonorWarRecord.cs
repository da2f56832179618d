/*
 * Lists past honor battles, one UIPVPHonorWarRecordSlot per result in the order given, or shows a
 * notice if there are none.
 */
using DB.game.ranking;
using Engine.UI;

namespace Game;

/// <summary>The honor battles that the player fought.</summary>
public sealed partial class UIPVPHonorWarRecord : UIPopup
{
    [Authored] private ListView mLoopListView = null!;
    [Authored] private SceneObject linkNoWarRecord = null!;

    private List<t_pvp_honor_result> _pvpHonorBattleLog = [];

    public void Init(List<t_pvp_honor_result> pvpHonorBattleLog)
    {
        // The row callback reads this field, so it must hold the new list before Show runs.
        _pvpHonorBattleLog = pvpHonorBattleLog;
        linkNoWarRecord.SetActive(pvpHonorBattleLog.Count == 0);
        mLoopListView.Show<UIPVPHonorWarRecordSlot>(pvpHonorBattleLog.Count, (row, i) => row.Init(_pvpHonorBattleLog[i]), fromTop: true);
    }
}
