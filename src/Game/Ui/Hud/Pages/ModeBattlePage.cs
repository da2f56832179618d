namespace Game;

/// <summary>The page over a battle: it shows the boss, lets the fallen stand up again, and asks before one leaves.</summary>
public abstract partial class ModeBattlePage : UIBaseBattlePage
{
    /// <summary>None where nobody stands up again.</summary>
    protected virtual eHUDName RevivePart => eHUDName.Revive;

    /// <summary>What waits for its time.</summary>
    protected virtual ReadOnlySpan<eHUDName> HiddenParts => [eHUDName.BossHpGauge, eHUDName.ZoneSign, eHUDName.ThumbnailConversationBox];

    public override void Init()
    {
        base.Init();
        foreach (var part in HiddenParts) ShowLinkHUD(part, false);
        if (RevivePart != eHUDName.None) ShowLinkHUD(RevivePart, false);
        // Whoever comes late, or finds the boss there already, has not heard of it.
        if (Level.Instance.Live()?.GetGameMgr<BattleGameManager>()?.EnemyBossCharacter is { } boss) ShowBoss(boss);
    }

    /// <summary>The page stays hidden behind a screen that covers the world.</summary>
    public override void OnGameStart()
    {
        Owner.SetActive(true);
        if (Global.UIManager.GetCurScene() is { IsAllowWorldMainCamera: true }) ShowIngameUIs(true);
        ResumeAutomaticPlay();
    }

    public override void SetActiveReviveWidget(bool bActive)
    {
        // Where nobody stands up again, the result may be open by now.
        if (RevivePart == eHUDName.None) return;
        base.SetActiveReviveWidget(bActive);
        ShowLinkHUD(RevivePart, bActive);
    }

    public override void SetReviveWidgetInfo(Commander Owner, short needCash, int attackerNetworkSceneId) =>
        (GetChildHUD<UIHUD>(RevivePart) as IRevivePart)?.SetReviveWidgetInfo(Owner, needCash);

    public override void OnBackButton() => GetChildHUD<UIShortcutWidget>(eHUDName.Shortcut)?.SetReturnTownPopup();

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _battleResultData.Init();
        _battleResultData.before_Exp = DB.RecordHost.Player.exp.value;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Global.EventTriggerManager.AddListener(OnAppearBoss, QXEventTriggerType.AppearBoss);
        Global.EventTriggerManager.AddListener(OnTargetChange, QXEventTriggerType.PlayerTargetChange);
    }

    protected override void OnDestroyed()
    {
        Global.EventTriggerManager?.DetachListener(OnAppearBoss, QXEventTriggerType.AppearBoss);
        Global.EventTriggerManager?.DetachListener(OnTargetChange, QXEventTriggerType.PlayerTargetChange);
        base.OnDestroyed();
    }

    private void OnAppearBoss(object[] args)
    {
        if (args is [Commander boss, ..] && boss) ShowBoss(boss);
    }

    /// <summary>Where several bosses fight, the health of the one whom the player aims at is nowhere else.</summary>
    private void OnTargetChange(object[] args)
    {
        if (OwnPlayer.Current is { IsValidTarget: true, TargetCharacter: { IsBoss: true } boss }) ShowBoss(boss);
    }

    private void ShowBoss(Commander boss)
    {
        if (GetChildHUD<UIBossHUD>(eHUDName.BossHpGauge) is not { } gauge) return;
        gauge.SetActive(true);
        gauge.SetTarget(boss);
    }
}
