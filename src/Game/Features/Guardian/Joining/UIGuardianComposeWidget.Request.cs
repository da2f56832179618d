/*
 * Sends the whole groups to the server and plays the outcome. TryGuardianCompose asks for
 * confirmation where there is something to regret, then RequestGuardianCompose holds the page,
 * waits for the reply, hands the results on and starts the animations. OnComposeResult_Finished is
 * passed along as the callback that releases the page and empties the groups; a reply without
 * results releases it at once.
 */
using OutGame;

namespace Game;

// Asks the server, and has the page play what comes of it.
public sealed partial class UIGuardianComposeWidget
{
    /// <param name="checkWarning">Asks the player first when somebody dear to him is among them.</param>
    public void TryGuardianCompose(bool checkWarning)
    {
        // Those who have just joined stand there until their scene is over.
        if (guardianScene is not { isBackLocked: false }) return;
        if (checkWarning && CheckGuardianWarningFlag(out var warnings))
        {
            // Consent runs the whole method again without the question, so the scene's lock is
            // checked anew and the groups are read afresh.
            GuardianUtil.ShowGuardianWarningMessage(warnings, () => TryGuardianCompose(false));
            return;
        }
        var groups = new List<GuardianComposeInfo>();
        foreach (var group in _targetComposeGroup) group.AppendValidComposeInfo(groups);
        // Nothing is sent when no group is whole or when there are more than the limit allows.
        if (groups.Count > 0 && groups.Count <= eConstValue.GuardianCompose_Max.GetConstValue()) RequestGuardianCompose(groups).LeaveRunning();
    }

    private bool CheckGuardianWarningFlag(out DirtyFlag result)
    {
        result = DirtyFlag.NoneFlag;
        foreach (var guardian in _targetComposeGroup.SelectMany(static group => group.Guardians)) GuardianUtil.CheckGuardianWarningFlag(guardian, ref result);
        return result != DirtyFlag.NoneFlag;
    }

    private async Task RequestGuardianCompose(List<GuardianComposeInfo> composeInfoList)
    {
        HoldPage(true);
        List<GuardianUid>? results = null;
        if (await Requests.Ask(server => server.GuardianCompose(composeInfoList), reply => results = reply.results))
            for (var i = 0; i < composeInfoList.Count; i++) AppsFlyerController.Ins.Live()?.SendEventLog(AppsFlyerController.GUARDIAN_COMPOSE_COUNT);
        // The page or its scene may have gone during the wait, so neither is touched before this
        // check.
        if (!this || !IsValidGuardianScene) return;
        if (results is null)
        {
            HoldPage(false);
            return;
        }
        // The ids are read while the groups are still filled; once they are emptied, the next
        // update sets them to 0.
        var randomGroups = _targetComposeGroup.Select(static group => group.guardianRandomGroupId).Where(static id => id > 0).ToList();
        guardianScene!.ResultOf(GuardianResultType.Compose).SetComposeData(results, randomGroups, OnComposeResult_Finished);
        foreach (var group in _targetComposeGroup) group.Gather();
        (_isSingleMode ? _soundSingleGacha01 : _soundMultiGacha).PlaySound();
        guardianScene.PlayAnim(_isSingleMode ? UIGuardianScene.Anim_ComposeSingleResult : UIGuardianScene.Anim_ComposeMultiResult);
    }

    private void OnComposeResult_Finished()
    {
        if (!this || !IsValidGuardianScene) return;
        HoldPage(false);
        // Emptying the groups also puts back the slots that Gather moved.
        AllClearComposeList();
        guardianScene!.PlayAnim(UIGuardianScene.Anim_ComposeIdle);
    }
}
