/*
 * Adds the pushes of the fight to those that every scene hears from the channel. The base class
 * calls HearField with true when it subscribes and with false when it unsubscribes, so each pair
 * in it serves both. The handlers pass most of what they hear to Battle. The end of a game goes to
 * the virtual OnGameEnd, which does nothing until a mode overrides it.
 */
using MultiGame;
using ZozivuVIR;

namespace Game;

/// <summary>The network where there is fighting: hears of blows, skills and deaths, and asks for what the own character does.</summary>
public partial class BattleNetworkManager : BaseNetworkManager
{
    /// <summary>
    /// Looked up anew at each use, so it follows a change of level. It is null without a live
    /// level, which is why callers use it with a null check.
    /// </summary>
    protected static BattleGameManager? Battle => Level.Instance.Live()?.GetGameMgr<BattleGameManager>();

    protected override void HearField(ClientCallbackOverride_ field, bool on)
    {
        // Without this call neither the common pushes nor those of the features would be hooked,
        // or unhooked at the end.
        base.HearField(field, on);
        Pushes.Hear(on, ref field.OnNormalAttack_Callback__, OnCharacterNormalAttack);
        Pushes.Hear(on, ref field.CharacterDamage_Callback__, OnCharacterDamage);
        Pushes.Hear(on, ref field.OnStartQTE_Callback__, OnStartQTE);
        Pushes.Hear(on, ref field.OnEndQTE_Callback__, OnEndQTE);
        Pushes.Hear(on, ref field.TouchSignalInQTEBrd_Callback__, OnTouchSignalInQTE);
        Pushes.Hear(on, ref field.QTERewardNotify_Callback__, OnQTERewardNotify);
        // OnCharacterRevive is also the name of a method that asks the channel for a revival. The
        // slot's delegate type picks the handler with the Current parameter.
        Pushes.Hear(on, ref field.OnCharacterRevive_Callback__, OnCharacterRevive);
        Pushes.Hear(on, ref field.OnCharacterUseSkill_Callback__, OnCharacterUseSkill);
        Pushes.Hear(on, ref field.OnCharacterUpdateEvadePoint_Callback__, OnCharacterUpdateEvadePoint);
        Pushes.Hear(on, ref field.AIPhaseChanged_Callback__, AIPhaseChanged);
        Pushes.Hear(on, ref field.AggroTarget_Callback__, AggroTarget);
        Pushes.Hear(on, ref field.CharacterWarningMessage_Callback__, OnNetCharacterWarningMessage);
        Pushes.Hear(on, ref field.SkillTargetCommander_Callback__, OnSkillTargetCommander);
        Pushes.Hear(on, ref field.SkillTargetGround_Callback__, OnSkillTargetGournd);
        Pushes.Hear(on, ref field.OnPropDamage_Callback__, OnPropDamage);
        Pushes.Hear(on, ref field.OnOtherCharacterLevelUp_Callback__, OnOtherCharacterLevelUp);
        Pushes.Hear(on, ref field.GameEndRemainCount_Callback__, OnGameEndRemainCount);
        Pushes.Hear(on, ref field.RangeTargetCommander_Callback__, OnRangeTargetCommander);
        Pushes.Hear(on, ref field.OnAirBorneHeight_Callback__, OnAirBorneHeight);
        Pushes.Hear(on, ref field.OnActiveBuffResistanceNotify_Callback__, OnActiveBuffResistance);
        Pushes.Hear(on, ref field.OnKnockBackResistanceNotify_Callback__, OnKnockBackResistance);
        Pushes.Hear(on, ref field.OnAttackDamageEvasionNotify_Callback__, OnAttackDamageEvasion);
        Pushes.Hear(on, ref field.OnUpdateTargetPossible_Callback__, OnUpdateTargetPossible);
        Pushes.Hear(on, ref field.OnClearSpawnGroup_Callback__, OnClearSpawnGroup);
        // Takes the private overload with Current, not the virtual one, so a null end is filtered
        // out before a mode sees it.
        Pushes.Hear(on, ref field.OnGameEnd_Callback__, OnGameEnd);
    }

    /// <summary>The match, or a part of it, is over. Each mode has an end of its own.</summary>
    protected virtual void OnGameEnd(GameEndBase end) { }

    /// <summary>
    /// The call with one argument goes to the virtual overload, so overrides can rely on an end
    /// that is not null.
    /// </summary>
    private void OnGameEnd(GameEndBase? game_end, Current _)
    {
        if (game_end is not null) OnGameEnd(game_end);
    }

    /// <summary>The way leads on to the next group.</summary>
    private void OnClearSpawnGroup(int groupID, Current _) => Battle?.RemoveNaviTransform(groupID);
}
