namespace Game;

/// <summary>A desktop has none of a phone's services: it allows everything, asks nobody and answers empty.</summary>
public sealed class Desktop : IPhone
{
    public PermissionStatus HasPermission(string permission) => PermissionStatus.Allow;

    public void RequestPermission(string permission, Action<PermissionStatus>? answer) => answer?.Invoke(PermissionStatus.Allow);

    public void ShowApplicationSetting() { }

    public void RequestAdvertisingIdentifier(Action<string, bool, string> answer) => answer("", false, "A desktop has no advertising identifier.");

    /// <summary>The player types into the field itself.</summary>
    public void OpenKeyboard(string text, bool isPassword) { }

    public void StartCaptcha(string captchaId, int timeoutMilliseconds, string language, ICaptchaAnswer answer) =>
        Log.Info("A captcha was asked for; a desktop has none.");
}
