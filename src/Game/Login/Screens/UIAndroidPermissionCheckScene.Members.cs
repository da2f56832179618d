namespace Game;

/// <summary>Says why the game needs a permission and asks for it.</summary>
public partial class UIAndroidPermissionCheckScene : UIScene, IStartupScene
{
    public void SetPermissionInfo(string[] permissons, Action<PermissionStatus> onConfirm) => Unbuilt.Tell();
}
