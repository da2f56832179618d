using System.Collections;
using Engine.UI;

namespace Game;

/// <summary>Says why the game needs a permission and asks for it.</summary>
public sealed partial class UIAndroidPermissionCheckScene : UIScene, IStartupScene
{
    [Authored] private Button _confirmBtn = null!;
    private string[] _permissions = [];
    private Action<PermissionStatus>? _onConfirm;

    /// <summary>The system's answers to the latest requests; <see cref="PermissionStatus.None"/> until one has come.</summary>
    private Dictionary<string, PermissionStatus> _permissionResult = [];

    /// <param name="onConfirm">Hears one answer for all permissions together.</param>
    public void SetPermissionInfo(string[] permissons, Action<PermissionStatus> onConfirm) => (_permissions, _onConfirm) = (permissons, onConfirm);

    public void OnClick_Confirm()
    {
        // A second press asks anew; the first one's routine must not answer too.
        StopAllRoutines();
        StartRoutine(CheckPermission());
    }

    public void OnAllow(string permission) => _permissionResult[permission] = PermissionStatus.Allow;

    public void OnDeny(string permission) => _permissionResult[permission] = PermissionStatus.Deny;

    public void OnDenyAndNeverAskAgain(string permission) => _permissionResult[permission] = PermissionStatus.DenyAndNeverAskAgain;

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        OnEnterPage(null);
        _confirmBtn.OnClick.Set(OnClick_Confirm);
    }

    private IEnumerator CheckPermission()
    {
        _permissionResult = [];
        foreach (var permission in _permissions)
        {
            _permissionResult[permission] = PermissionStatus.None;
            Global.LoginManager.Phone.RequestPermission(permission, answer => Hear(permission, answer));
        }
        while (_permissionResult.ContainsValue(PermissionStatus.None)) yield return null;
        // What was refused for good outweighs a refusal, and that what was allowed.
        _onConfirm?.Invoke(_permissionResult.Values.DefaultIfEmpty(PermissionStatus.Allow).Max());
    }

    private void Hear(string permission, PermissionStatus answer)
    {
        switch (answer)
        {
            case PermissionStatus.Allow: OnAllow(permission); break;
            case PermissionStatus.Deny: OnDeny(permission); break;
            case PermissionStatus.DenyAndNeverAskAgain: OnDenyAndNeverAskAgain(permission); break;
        }
    }
}
