namespace Game;

// Whether the player has a moment for something else: nobody fights him, speaks to him or teaches him.
public sealed partial class GuideNotificationManager
{
    private const int Fight = QXComponent.AttackState | QXComponent.SkillState | QXComponent.SkillChargingState | QXComponent.DamageState
        | QXComponent.KnockbackState | QXComponent.DodgeState | QXComponent.DeathState;

    /// <summary>Who is so near and has a hold of the player will bite.</summary>
    private const float AtHisHeels = 15;

    /// <summary>There are pauses in a fight, too.</summary>
    private const double SecondsOfPeace = 3;

    private double _peaceFrom;

    /// <summary>The last fight is over, and no blow has fallen since.</summary>
    public bool IsPeaceful => Clock.GameTime >= _peaceFrom;

    /// <summary>The player would not mind a window now.</summary>
    public bool IsQuiet => IsPeaceful && IsPlayerFree;

    private static bool IsFighting =>
        OwnPlayer.Current is { } player && (player.IsOnState(Fight) || player.IsValidTarget && Global.GameManager.IngameSetting.IsAutoBattleMode()
            || player.Battle.FindHunter(AtHisHeels) is not null);

    private static bool IsPlayerFree =>
        !Global.IsTransitionScene && !Global.AutoMoveManager.IsAutoMove && !Global.QuestManager.IsTelling
        && Global.UIManager is { IsWorldInFront: true, IsWindowOpen: false, IsPlayerAddressed: false }
        && Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.PlayerController.Live() is not { IsPressingActionButtons: true }
        && Global.UIManager.FindChildHUD<UIItemDropWidget>(eHUDName.ItemDrop).Live() is not { IsOffering: true }
        && Global.UIManager.FindChildHUD<UIPlayerHUD>(eHUDName.PlayerHUD).Live() is not { IsCelebrating: true };

    private void LookForPeace()
    {
        if (IsFighting) _peaceFrom = Clock.GameTime + SecondsOfPeace;
    }
}
