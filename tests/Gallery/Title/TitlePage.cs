using Engine;
using Game;
using Gallery.Widgets;

namespace Gallery.Title;

/// <summary>What stands behind the screens before the game: the title picture, and only the texts that are known by then.</summary>
internal static class TitlePage
{
    public static UIManager Start(Stage stage)
    {
        stage.Camera.Owner.SetActive(false);
        Client.StartManagers();
        Global.DataManager.ReadLoginMessageTable();
        Global.UIManager.InitLogin();
        Assets.Load<SceneObject>("Title/Backdrop")!.Copy();
        return Global.UIManager;
    }
}
