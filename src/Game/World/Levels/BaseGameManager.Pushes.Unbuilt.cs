/*
 * Holds entry points for buff, guardian and loot messages, with the scene id saying whom a message
 * concerns; the bodies call Unbuilt.Tell and pass nothing on. The loot one is virtual, so a
 * derived world can override it.
 */
using MultiGame;
using OutGame;

namespace Game;

public partial class BaseGameManager
{
    /// <summary>A monster left something.</summary>
    public virtual void OnDropReward(int monsterId, int sceneId, RewardInfo reward) => Unbuilt.Tell();

    public void OnNetBuffState(int sceneId, StatBuff statBuff) => Unbuilt.Tell();

    public void OnNetActiveBuffState(int sceneId, ActiveBuff activeBuff) => Unbuilt.Tell();

    public void OnNetPlayerGuardianChange(int sceneId, eGuardianNetPlayerChangeType changeType, GuardianInfo info, GuardianLastActiveInfo lastInfo) => Unbuilt.Tell();

    public void OnNetPlayerGuardianUseActive(int sceneId, GuardianLastActiveInfo lastActiveInfo, List<GuardianCoolTimeInfo> coolTimeInfoList) => Unbuilt.Tell();
}
