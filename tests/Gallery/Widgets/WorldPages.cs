/*
 * Opens pages over a world and fills them with things to press and read. WorldPages.Open starts
 * the client, reads the tables, sets the game mode and area, and then opens and starts the page;
 * other exhibits use it too. TownPage and BattlePage add their own buttons, bars and messages to
 * the page it returns.
 */
using Game;
using TBL.GameModeTable;
using TBL.PathInfoTable;

namespace Gallery.Widgets;

[Exhibit("town-page", "The page over a town, beside somebody who has much to offer")]
internal static class TownPage
{
    private static readonly int[] s_offered = [1004, 1104, 5101, 5002];

    public static void Build(Stage stage)
    {
        var page = WorldPages.Open<UITownHUD>(stage, gameMode: 1);
        var actions = page.GetChildHUD<UIActionControlWidget>(eHUDName.ActionControl)!;
        actions.ShowInteract(new Passer(), s_offered[0]);
        var buttons = actions.Owner.GetComponentsInChildren<UIActionControlButton>(includeInactive: true);
        // Each button takes the id at its own index, so there may be no more buttons than the four
        // ids in s_offered. Inactive buttons are counted too.
        for (var i = 0; i < buttons.Count; i++) buttons[i].ShowInteract(new Passer(), s_offered[i]);
        // Taps the third button, so at least three must exist.
        buttons[2].OnTap();
    }
}

[Exhibit("battle-page", "The page over a field, with all its buttons")]
internal static class BattlePage
{
    public static void Build(Stage stage)
    {
        var page = WorldPages.Open<UIHuntFieldHUD>(stage, gameMode: 2);
        var controls = page.GetIngameControlWidget()!.Transform;
        // These buttons are switched on by name, and each name must exist under the control
        // widget.
        foreach (var button in (string[])["Attack", "Dodge", "Set"]) controls.Find(button)!.Owner.SetActive(true);
        page.AddProgressBar(8);
        page.GetChildHUD<ExpInfoWidget>(eHUDName.ExpInfo)!.ShowGained(12);
        page.AddScreenMessageText(InGameTextMsgType.State, "A storm is coming in from the sea.", 20, 0, false);
        Global.UIManager.OpenUI<UILevelUpWidget>(false)?.SetLevelupInfo(9, 11);
        page.SetChangeBattlePowerPopupPending(true);
    }
}

internal static class WorldPages
{
    /// <summary>Opens a page as the first area of the game begins.</summary>
    public static UIBaseBattlePage Open<T>(Stage stage, int gameMode) where T : UIBaseBattlePage
    {
        var manager = Client.Start(stage);
        Client.Read<TBL.GameModeTable.Loader>();
        Client.Read<TBL.PathInfoTable.Loader>();
        Client.Read<TBL.Reaction.Loader>();
        Client.Read<TBL.PotionTable.Loader>();
        Client.Read<TBL.ItemBuff.Loader>();
        Client.Read<TBL.Buff.Loader>();
        Client.Read<TBL.ConstTable.Loader>();
        var setting = Global.GameManager.IngameSetting;
        // An unknown game mode gives null here and does not throw. The area below is likewise null
        // if its table is empty.
        setting.TblGameMode = GameMode.Map_.GetValueOrDefault(gameMode);
        setting.TblAreaPath = AreaPath.Array_.FirstOrDefault();
        // Mode and area are set before the page is opened, and Init runs before OnGameStart.
        manager.OpenHUD<T>();
        var page = manager.GetHUD()!;
        page.Init();
        page.OnGameStart();
        // The zone sign is optional: a page without one skips this step, and the messages still
        // follow.
        page.GetChildHUD<UIZoneSignHUD>(eHUDName.ZoneSign)?.Open();
        page.AddScreenMessageText(InGameTextMsgType.Notice, "The ferry to Lanternreach leaves at dusk.", 20, 0, false);
        page.AddScreenMessageText(InGameTextMsgType.Game, "You cannot do this now.", 20, 0, false);
        return page;
    }
}
