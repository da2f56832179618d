/*
 * Checks the permissions through the phone and succeeds at once when they are all there. Otherwise
 * UIAndroidPermissionCheckScene asks the player and answers to OnConfirm. A refusal leads to a
 * message and back to that scene, so the step stays Running until the answer is Allow.
 */
namespace Game;

/// <summary>Makes sure that the program may keep what it downloads; a player who refuses is told why and asked again.</summary>
public sealed class LoginTask_Permission : LoginTask
{
    private readonly string[] permissions;

    /// <summary>
    /// Without arguments the step asks for writing to the external storage.
    /// </summary>
    public LoginTask_Permission(params string[] permissions) =>
        this.permissions = permissions.Length > 0 ? permissions : ["android.permission.WRITE_EXTERNAL_STORAGE"];

    public override LoginSequence sequence => LoginSequence.Permission;

    private static IPhone Phone => Global.LoginManager.Phone;

    public override void Run()
    {
        base.Run();
        if (GetPermissionStatus() == PermissionStatus.Allow) status = LoginTaskStatus.Succeeded;
        else ShowPermissionCheckUI();
    }

    /// <summary>Allowed only when everything is; what was refused for good outweighs the rest.</summary>
    public PermissionStatus GetPermissionStatus()
    {
        var combined = PermissionStatus.Allow;
        foreach (var permission in permissions)
        {
            switch (Phone.HasPermission(permission))
            {
                // Returns at once, since nothing can outweigh it. Allow, Deny, Allow gives Deny;
                // Deny, DenyAndNeverAskAgain gives the latter.
                case PermissionStatus.DenyAndNeverAskAgain: return PermissionStatus.DenyAndNeverAskAgain;
                case PermissionStatus.Deny: combined = PermissionStatus.Deny; break;
            }
        }
        return combined;
    }

    private void ShowPermissionCheckUI() =>
        Global.UIManager.GetOrOpenUIScene<UIAndroidPermissionCheckScene>()?.SetPermissionInfo(permissions, OnConfirm);

    private void OnConfirm(PermissionStatus permissionStatus)
    {
        Global.UIManager.CloseScene(false, false);
        if (permissionStatus == PermissionStatus.Allow)
        {
            status = LoginTaskStatus.Succeeded;
            return;
        }
        SystemMessage.Show(UIExtension.TextExtension.GetLgoinMessageText(3003), () =>
        {
            // After a refusal for good the system no longer asks, so the player is sent to the
            // settings; the scene opens again in both cases.
            if (permissionStatus == PermissionStatus.DenyAndNeverAskAgain) Phone.ShowApplicationSetting();
            ShowPermissionCheckUI();
        });
    }
}
