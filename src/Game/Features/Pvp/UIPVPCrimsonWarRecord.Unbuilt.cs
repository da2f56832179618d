using DB.game.ranking;

namespace Game;

/// <summary>The duels that the player fought.</summary>
public partial class UIPVPCrimsonWarRecord : UIPopup
{
    public void Init(List<t_pvp_crimson_battle_result> pvpCrimsonBattleLog) => Unbuilt.Tell();
}
