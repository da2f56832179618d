/*
 * Declares the requests for raising guardians, sending them on explorations and cheering in the
 * race. A guardian is named by GuardianUid, and a list beside it names further guardians that the
 * request needs.
 */
using DB.festival;
using MultiGame.GuardianRun;
using OutGame;
using Shared;

namespace MultiGame;

/// <summary>Guardians: growth, explorations and the race.</summary>
partial interface Server
{
    eSERVER_ERROR GuardianChange(GuardianUid guardianUid);
    eSERVER_ERROR GuardianUseActive();
    eSERVER_ERROR GuardianLevelUp(GuardianUid guardianUid, List<GuardianUid> uidList);
    eSERVER_ERROR GuardianEnchant(GuardianUid guardianUid, List<GuardianUid> uidList);
    /// <summary>
    /// outResult is separate from the returned error, so a request can go through and still not
    /// raise the grade. The guardian to go on with is the one in outResultGuardianUID.
    /// </summary>
    eSERVER_ERROR GuardianGradeUp(GuardianUid guardianUID, out bool outResult, out GuardianUid outResultGuardianUID);
    eSERVER_ERROR GuardianCompose(List<GuardianComposeInfo> list, out List<GuardianUid> results);
    eSERVER_ERROR GuardianRandomChange(GuardianUid guardianUID, out GuardianUid outResultGuardianUID);
    eSERVER_ERROR GuardianLock(GuardianUid guardianUID, bool isLock);
    eSERVER_ERROR GuardianInventoryBuy(int buyAddCount);

    eSERVER_ERROR GuardianExplorationStart(GuardianUid guardianUID, int explorationID);
    eSERVER_ERROR GuardianExplorationCancel(GuardianUid guardianUID);
    /// <summary>
    /// The special reward comes apart from the usual one, so a caller has to show both.
    /// </summary>
    eSERVER_ERROR GuardianExplorationCompleted(GuardianUid guardianUID, out RewardInfo outRewardInfo, out RewardInfo outSpecialRewardInfo);

    eSERVER_ERROR SetGuardianRunEncouragement(Encouragement[]? encouragements,
        out List<t_guardian_run_encouragement> outGuardian_run_encouragements);
    eSERVER_ERROR GetGuardianRunEncouragementResults(out List<t_guardian_run_encouragement_result> outResults,
        out t_guardian_run_pc_stat outStat);
    eSERVER_ERROR ArrangementGuardianRunRewards();
}
