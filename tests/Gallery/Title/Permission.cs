/*
 * Opens the Android permission scene over the title screen.
 */
using Game;

namespace Gallery.Title;

[Exhibit("permission", "Why a phone is asked for its storage")]
internal static class Permission
{
    public static void Build(Stage stage)
    {
        TitlePage.Start(stage).OpenUIScene<UIAndroidPermissionCheckScene>();
    }
}
