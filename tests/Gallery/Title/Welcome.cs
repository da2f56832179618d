/*
 * Opens the first cutscene popup for a new character. The tables are read and the class is set
 * before Init, so that both are in place when it runs.
 */
using Gallery.Widgets;
using Game;

namespace Gallery.Title;

[Exhibit("welcome", "What a new character is told and given")]
internal static class Welcome
{
    public static void Build(Stage stage)
    {
        var manager = Client.Start(stage);
        Client.Read<TBL.ClientOnlyTable.Loader>();
        Client.Read<TBL.PlayerTable.Loader>();
        Global.DataManager.GameDataTable.character.class_type = eCharacterClassType.Varnoth;
        manager.OpenUI<UICutScenePopup>(false)?.Init(1);
    }
}
