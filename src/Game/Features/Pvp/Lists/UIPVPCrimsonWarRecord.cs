/*
 * Lists past duels, one UIPVPCrimsonWarRecordSlot per result in the order given, or shows a notice
 * if there are none.
 */
using DB.game.ranking;
using Engine.UI;

namespace Game;

/// <summary>The duels that the player fought, or his reflection.</summary>
public sealed partial class UIPVPCrimsonWarRecord : UIPopup
{
    [Authored] private ListView mLoopListView = null!;
    [Authored] private SceneObject linkNoWarRecord = null!;

    private List<t_pvp_crimson_battle_result> _pvpCrimsonBattleLog = [];

    public void Init(List<t_pvp_crimson_battle_result> pvpCrimsonBattleLog)
    {
        // Set before Show, because the row callback reads its results from this field and not from
        // the parameter.
        _pvpCrimsonBattleLog = pvpCrimsonBattleLog;
        linkNoWarRecord.SetActive(pvpCrimsonBattleLog.Count == 0);
        mLoopListView.Show<UIPVPCrimsonWarRecordSlot>(pvpCrimsonBattleLog.Count, (row, i) => row.Init(_pvpCrimsonBattleLog[i]), fromTop: true);
    }
}
