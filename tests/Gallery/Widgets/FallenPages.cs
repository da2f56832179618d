/*
 * Shows what a fallen player is offered, once over a hunting field and once where companions can
 * help. Both hide the controller and show the revive parts; the first fills its widget directly,
 * while the second raises a revive state event.
 */
using Game;

namespace Gallery.Widgets;

[Exhibit("fallen", "The offer to who has fallen in a field")]
internal static class FallenPage
{
    public static void Build(Stage stage)
    {
        var page = WorldPages.Open<UIHuntFieldHUD>(stage, gameMode: 2);
        page.ShowLinkHUD(eHUDName.Controller, false);
        Client.Read<TBL.ConstTable.Loader>();
        page.ShowLinkHUD(eHUDName.ReturnTown, true);
        page.ShowLinkHUD(eHUDName.ReviveHuntingField, true);
        page.GetChildHUD<UIHuntingFieldReviveHUD>(eHUDName.ReviveHuntingField)!.SetReviveWidgetInfo(null!, 5, eCostType.BonusCash);
        // The growth popup is inactive at this point, so the search has to include inactive
        // objects before its owner can be switched on.
        page.Owner.GetComponentInChildren<UICharGrowthPopup>(includeInactive: true)!.Owner.SetActive(true);
    }
}

[Exhibit("fallen-companions", "The offer where companions can help")]
internal static class FallenCompanionPage
{
    public static void Build(Stage stage)
    {
        var page = WorldPages.Open<UIBattleTestHUD>(stage, gameMode: 201);
        page.ShowLinkHUD(eHUDName.Controller, false);
        page.ShowLinkHUD(eHUDName.Revive, true);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.ChangeReviveState, eReviveState.eHelpWating);
    }
}
