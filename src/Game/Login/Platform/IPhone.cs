namespace Game;

/// <summary>What the game asks of a phone's system.</summary>
public interface IPhone
{
    PermissionStatus HasPermission(string permission);

    /// <summary>Asks the player; a refusal is no error.</summary>
    void RequestPermission(string permission, Action<PermissionStatus>? answer = null);

    /// <summary>Opens the system's page about this program, where permissions can be given.</summary>
    void ShowApplicationSetting();

    /// <summary>Answers with the identifier, whether it may be used, and what went wrong.</summary>
    void RequestAdvertisingIdentifier(Action<string, bool, string> answer);

    /// <summary>Opens the system's keyboard; it tells <see cref="AndroidKeyboard.OnValueChange"/> what is typed.</summary>
    void OpenKeyboard(string text, bool isPassword);

    /// <summary>Lets the player prove to be one. The answer may come from any thread.</summary>
    void StartCaptcha(string captchaId, int timeoutMilliseconds, string language, ICaptchaAnswer answer);
}
