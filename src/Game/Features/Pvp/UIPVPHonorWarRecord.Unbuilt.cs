using DB.game.ranking;

namespace Game;

/// <summary>The honor battles that the player fought.</summary>
public partial class UIPVPHonorWarRecord : UIPopup
{
    public void Init(List<t_pvp_honor_result> pvpHonorBattleLog) => Unbuilt.Tell();
}
