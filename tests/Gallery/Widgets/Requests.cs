/*
 * Shows a scene with a header bar and the sign of waiting for a server. If the header asset is
 * missing, the scene is not opened, but the waiting state is still turned on.
 */
using Engine;
using Game;

namespace Gallery.Widgets;

[Exhibit("request", "The bar over a screen, and waiting for a server")]
internal static class Requests
{
    public static void Build(Stage stage)
    {
        var manager = Client.Start(stage);
        if (Assets.Load<SceneObject>("UI_New/Widgets/Header") is { } header && manager.OpenUIScene("UIPetScene") is { } scene)
            header.Copy(scene.Transform).GetComponent<UIHeader>()?.SetBackBtnText("Harbour office");
        manager.OnNetworkCommunicationProgress(true, true);
    }
}
