using Engine.UI;

namespace Game;

/// <summary>The page over the world in which developers try battles: it calls monsters and things.</summary>
public partial class UIBattleTestHUD : UIBaseBattlePage
{
    [Authored] private Button _btnSpawnMonster = null!;
    [Authored] private Button _btnSpawnProp = null!;

    public override void Init()
    {
        base.Init();
        ShowLinkHUD(eHUDName.BossHpGauge, false);
        ShowLinkHUD(eHUDName.ZoneSign, false);
    }

    public override void SetActiveReviveWidget(bool bActive) => ShowLinkHUD(eHUDName.Revive, bActive);

    public override void SetReviveWidgetInfo(Commander Owner, short needCash, int attackerNetworkSceneId) =>
        GetChildHUD<UIReviveWidget>(eHUDName.Revive)?.SetReviveWidgetInfo(Owner, needCash);

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnSpawnMonster.OnClick.Set(static () => OpenSpawns(isMonster: true));
        _btnSpawnProp.OnClick.Set(static () => OpenSpawns(isMonster: false));
        Global.EventTriggerManager.AddListener(OnAppearBoss, QXEventTriggerType.AppearBoss);
    }

    protected override void OnDestroyed()
    {
        Global.EventTriggerManager?.DetachListener(OnAppearBoss, QXEventTriggerType.AppearBoss);
        base.OnDestroyed();
    }

    private static void OpenSpawns(bool isMonster) => Global.UIManager.OpenUI<UIMonsterSpawnPopup>(false)?.Init(isMonster);

    private void OnAppearBoss(object[] args)
    {
        if (args is not [Commander boss, ..] || !boss || GetChildHUD<UIBossHUD>(eHUDName.BossHpGauge) is not { } gauge) return;
        gauge.SetActive(true);
        gauge.SetTarget(boss);
    }
}
