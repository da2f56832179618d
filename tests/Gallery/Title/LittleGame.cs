/*
 * Opens the download page with its mini-game tab chosen and a copy of the game running behind it.
 * Open returns the game's manager, so that another exhibit can add to it.
 */
using System.Numerics;
using Engine;
using Game;
using MiniGame;

namespace Gallery.Title;

[Exhibit("mini-game", "The moth between the towers: start it, then tap to stay up")]
internal static class LittleGame
{
    public static void Build(Stage stage) => Open(stage);

    /// <summary>The download page with the game chosen.</summary>
    public static MiniGameManager Open(Stage stage)
    {
        var manager = TitlePage.Start(stage);
        // Needs a main camera with a parent once the title is up.
        Camera.Main!.Transform.Parent!.Position = new Vector3(0, -100, 0);
        var game = Assets.Load<MiniGameManager>("Title/MiniGame/MiniGame")!.Copy();
        var page = manager.OpenUIScene<UIDownloadPage>()!;
        Downloads.Show(page);
        var tab = page.Transform.Find("Tabs/MiniGame")!.Owner;
        // No pointer presses the tab here, so both its click and its switch of targets are
        // triggered by code.
        tab.GetComponent<QXButton>()!.OnClick.Invoke();
        tab.GetComponent<ClickTargetActive>()!.Active();
        return game;
    }
}
