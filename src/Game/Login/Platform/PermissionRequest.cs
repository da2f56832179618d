namespace Game;

/// <summary>Asks for what the game may need one day; a refusal does no harm.</summary>
[Waiting("A desktop asks for none.")]
public sealed partial class PermissionRequest : Component
{
    private static readonly string[] s_permissions =
    [
        "android.permission.RECORD_AUDIO", "android.permission.ACCESS_NETWORK_STATE", "android.permission.ACCESS_WIFI_STATE",
        "android.permission.INTERNET", "android.permission.MODIFY_AUDIO_SETTINGS", "android.permission.BLUETOOTH",
    ];

    protected override void OnStarted()
    {
        var phone = Global.LoginManager.Phone;
        foreach (var permission in s_permissions)
            if (phone.HasPermission(permission) != PermissionStatus.Allow) phone.RequestPermission(permission);
    }
}
