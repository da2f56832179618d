/*
 * Shows one of three gauges for the player's target, picked by the kind and grade of the
 * character. Target changes arrive in HandleEvent, which either hides MainContents or fills it
 * through ShowTarget and ShowOn. OnUpdate only ever hides, so the panel comes back with a target
 * change and not by itself. AppearBoss sets a flag that, on pages with a boss gauge, keeps the
 * panel hidden from then on.
 */
using MultiGame;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>
/// Name, level and health of whom the player aims at; elites and bosses have a panel of their own. Where the page has a gauge for the
/// place's boss, that one takes over once the boss has come.
/// </summary>
public partial class UITargetInfoWidget : UIHUD
{
    [Authored] private SceneObject MainContents = null!;
    [Authored] private TargetHpGaugeWidget General_Mob = null!;
    [Authored] private TargetHpGaugeWidget Elite_Mob = null!;
    [Authored] private TargetHpGaugeWidget Boss_Mob = null!;

    private bool _isBossStage;

    public Commander? TargetCharacter { get; private set; }

    /// <summary>What is seen of it now.</summary>
    internal Engine.UI.Rect? Panel => MainContents.Active ? MainContents.Transform as Engine.UI.Rect : null;

    /// <summary>
    /// A boss, or any target once the boss has come, hides the panel only if the page has a boss
    /// gauge; without one, Boss_Mob serves here.
    /// </summary>
    private bool IsHidden => TargetCharacter == null || (TargetCharacter.IsBoss || _isBossStage) && HasBossGauge;

    private static bool HasBossGauge => Global.UIManager.FindChildHUD<UIBossHUD>(eHUDName.BossHpGauge) != null;

    public override void InitializeHUD()
    {
        base.InitializeHUD();
        MainContents.SetActive(false);
        HandleEvent([]);
    }

    /// <summary>The own character aims at somebody else.</summary>
    public void HandleEvent(object[] evt)
    {
        if (OwnPlayer.Current is not { } player) return;
        TargetCharacter = player.TargetCharacter;
        if (IsHidden) MainContents.SetActive(false);
        else ShowTarget(TargetCharacter!);
    }

    public void OnAppearBoss(object[] args)
    {
        if (args is [not null, ..]) _isBossStage = true;
    }

    public override void OnUpdate(float deltaTime)
    {
        // Catches what changes between target events, such as the boss appearing while an ordinary
        // monster is still aimed at.
        if (IsHidden) MainContents.SetActive(false);
    }

    protected override void OnCreated() => Listen(true);

    protected override void OnDestroyed() => Listen(false);

    private void Listen(bool on)
    {
        // The bus may already be gone when the widget is destroyed.
        if (Global.EventTriggerManager is not { } bus) return;
        bus.Hear(on, QXEventTriggerType.PlayerTargetChange, HandleEvent);
        bus.Hear(on, QXEventTriggerType.AppearBoss, OnAppearBoss);
    }

    private void ShowTarget(Commander target)
    {
        // Players have no monster row and take the general gauge; monsters are looked up by
        // tableIDX and take the gauge of their grade.
        if (target._objectType == eObjectType.PLAYER) ShowOn(General_Mob, target);
        else if (target._objectType != eObjectType.MONSTER || !MonsterRow.Map_.TryGetValue(target.tableIDX, out var row)) return;
        else if (GaugeOf(row.MonsterGrade) is { } gauge) ShowOn(gauge, target);
        MainContents.SetActive(true);
    }

    private TargetHpGaugeWidget? GaugeOf(eMonsterGradeType grade) => grade switch
    {
        eMonsterGradeType.NORMAL => General_Mob,
        eMonsterGradeType.ELITE => Elite_Mob,
        eMonsterGradeType.BOSS => Boss_Mob,
        _ => null,
    };

    private void ShowOn(TargetHpGaugeWidget gauge, Commander target)
    {
        gauge.TargetCharacter = target;
        // Visiting all three gauges leaves just the chosen one shown, whichever was shown before.
        foreach (var each in (ReadOnlySpan<TargetHpGaugeWidget>)[General_Mob, Elite_Mob, Boss_Mob]) each.Show(each == gauge);
    }
}
