/*
 * Passes pushes about guardians on to the player they name, and does nothing when that player is
 * not in the scene. For a skill, the player's network info is brought up to date first, and the
 * tables then decide whether the skill is played.
 */
using MultiGame;
using TBL.Guardian;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

public partial class BaseGameManager
{
    /// <summary>A player has another guardian now, or a stronger one.</summary>
    public void OnNetPlayerGuardianChange(int sceneId, eGuardianNetPlayerChangeType changeType, GuardianInfo info, GuardianLastActiveInfo lastInfo) =>
        Find<Player>(sceneId)?.UpdateGuardian(changeType, info, lastInfo);

    /// <summary>A player's guardian uses its skill.</summary>
    public void OnNetPlayerGuardianUseActive(int sceneId, GuardianLastActiveInfo lastActiveInfo, List<GuardianCoolTimeInfo> coolTimeInfoList)
    {
        if (Find<Player>(sceneId) is not { NetInfo: { } info } player) return;
        info.GuardianLastActiveInfo = lastActiveInfo;
        // Replaced by position up to the shorter list: with three held and two pushed, the third
        // stays.
        for (var i = 0; i < Math.Min(info.GuardianCoolTimeInfoList.Count, coolTimeInfoList.Count); i++) info.GuardianCoolTimeInfoList[i] = coolTimeInfoList[i];
        if (!GuardianRow.Map_.TryGetValue(lastActiveInfo.GuardianID, out var row) || !Active.Map_.TryGetValue(row.ActiveID, out var active)) return;
        // The cooldown shown is the one of the active skill's group; without such an entry no
        // skill is played.
        if (coolTimeInfoList.Find(entry => entry.group_id == active.CoolTimeGroupID) is { } cool)
            player.GuardianUseActiveSkill(row.ID, cool.cool_time, lastActiveInfo.EndTime, true);
    }
}
