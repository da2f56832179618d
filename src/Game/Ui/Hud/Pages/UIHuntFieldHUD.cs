namespace Game;

/// <summary>The page over a hunting field.</summary>
public partial class UIHuntFieldHUD : UIBaseBattlePage
{
    public override void Init()
    {
        base.Init();
        ShowLinkHUD(eHUDName.ReturnTown, false);
        ShowLinkHUD(eHUDName.ThumbnailConversationBox, false);
        ShowLinkHUD(eHUDName.ReviveHuntingField, false);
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
        base.SetActiveReviveWidget(bActive);
        ShowLinkHUD(eHUDName.ReviveHuntingField, bActive);
    }

    public override void SetReviveWidgetInfo(Commander Owner, short needCash, int attackerNetworkSceneId)
    {
        if (GetChildHUD<UIHuntingFieldReviveHUD>(eHUDName.ReviveHuntingField) is not { } part) return;
        part.SetReviveWidgetInfo(Owner, needCash, eCostType.BonusCash);
        part.TellWho(attackerNetworkSceneId);
    }

    /// <summary>The page of a field never counts as opened.</summary>
    protected override void OnOpenComplete() { }
}
