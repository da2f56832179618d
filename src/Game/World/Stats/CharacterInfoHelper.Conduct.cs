/*
 * Fills the AI controller of a character from table rows. SetAiInfosFromDataTable starts from one
 * row and follows its ids: transitions go through GetPhaseTranstionInfo to their single
 * conditions, battle phases through CreateBattlePhase. An id without a row is left out instead of
 * stopping the rest. Both lists are emptied before they are filled, so a second call replaces the
 * conduct of the first.
 */
using AI;
using TBL.AiInfoTable;
using TBL.BattleConditionTable;
using UIExtension;

namespace Game;

/// <summary>The phases in which a character fights by itself.</summary>
public static partial class CharacterInfoHelper
{
    public static void SetAiInfosFromDataTable(Commander owner, int ai_ID)
    {
        // Leaves before anything is cleared, so a character without a live controller or an
        // unknown id keeps the phases it had.
        if (owner.AiController.Live() is not { } controller || !AiInfo.Map_.TryGetValue(ai_ID, out var row)) return;
        controller.phaseTransitionInfos.Clear();
        foreach (var id in row.phaseTransition_Info)
            if (id != 0 && GetPhaseTranstionInfo(owner, id) is { } transition) controller.phaseTransitionInfos.Add(transition);

        controller.battlePhases.Clear();
        // The index is the slot in the row, with empty slots counted: ids 5, 0, 7 give the phases
        // index 0 and 2, though they stand at 0 and 1 in the list.
        foreach (var (index, id) in row.battlePhase_Info.Index())
        {
            if (id == 0) continue;
            if (BattlePhaseInfo.Map_.TryGetValue(id, out var phase)) controller.battlePhases.Add(CreateBattlePhase(phase, index));
            if (controller.battlePhases.Count == 0) Log.Error(owner.Name + " has not battle-phase.");
        }
        controller.BaseUpdateInterval = row.BaseUpdateInterval;
        controller.useDebugLog = row.useDebugLog;
    }

    /// <summary>The conditions of a group; none when there is no such group.</summary>
    public static PhaseTransitionInfo? GetPhaseTranstionInfo(Commander owner, int phaseTransitionInfoId)
    {
        if (!BattleConditionInfoGroup.Map_.TryGetValue(phaseTransitionInfoId, out var group)) return null;
        var transition = new PhaseTransitionInfo(phaseTransitionInfoId);
        // A group whose conditions are all unknown still yields a transition, with an empty list;
        // null is kept for a missing group.
        foreach (var id in group.battleCondition_Info)
            if (GetBattleCondition(owner, id) is { } condition) transition.battleConditions.Add(condition);
        return transition;
    }

    /// <summary>
    /// The anchor's name comes from the row, but the transform is the owner's own, so each
    /// condition belongs to one character and can't be shared.
    /// </summary>
    public static BattleCondition? GetBattleCondition(Commander owner, int battleConditionInfoId) =>
        BattleConditionInfo.Map_.TryGetValue(battleConditionInfoId, out var row)
            ? new BattleCondition
            {
                conditionType = row.conditionType,
                compareType = row.compareType,
                compareValue = row.compareValue,
                basisAnchorName = row.basisAnchorName,
                basisAnchorTransform = owner.TF,
            }
            : null;

    /// <summary>The music of a phase, or none.</summary>
    public static SceneObject? SetPhaseBgmSound(string? bgmSoundPath) =>
        string.IsNullOrEmpty(bgmSoundPath) ? null : Global.AssetBundleManager.LoadAssetByKey<SceneObject>(bgmSoundPath);

    /// <summary>
    /// Text ids of 0 or below become empty strings. The music is loaded here, while the conduct is
    /// being set up, and not when the phase begins.
    /// </summary>
    private static BattlePhase CreateBattlePhase(BattlePhaseInfo row, int index) => new()
    {
        battlePhaseID = row.BattlePhase_ID,
        index = index,
        phaseAttacksID = row.phaseAttack_Info,
        phaseSkillsID = row.phaseSkill_Info,
        message = row.messageID > 0 ? TextExtension.GetMessageText(row.messageID) : "",
        messageTime = row.messageTime,
        messageBlinkCycle = row.messageBlinkCycle,
        outrageWord = row.OutrageWordID > 0 ? TextExtension.GetText(row.OutrageWordID) : "",
        OutrageTimeCountdown = row.OutrageTimeCountdown,
        phaseBgmSound = SetPhaseBgmSound(row.bgmSoundPath),
        doNotMove = row.doNotMove,
        isTargetDisable = row.isTargetDisable,
        specialSkill = row.SpecialSkill,
    };
}
