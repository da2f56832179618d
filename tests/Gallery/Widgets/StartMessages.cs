using Game;

namespace Gallery.Widgets;

[Exhibit("start-message", "What the program says before its tables are there, and what it says of a reward")]
internal static class StartMessages
{
    public static void Build(Stage stage)
    {
        var manager = Client.Start(stage);
        manager.OpenUI<UIMsgPopupSystem>(false)?.Init("A newer version is there. Please update the game.", null);
        manager.OpenUI<UIMsgPopupWithReward>(false)?.SetContents("You received a <color=#F9C76A>Lantern of the Deep</color>.");
    }
}
