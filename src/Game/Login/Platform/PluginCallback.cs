namespace Game;

/// <summary>Brings a captcha's answer to the main thread.</summary>
public sealed class PluginCallback(CaptchaManager captchaManager) : ICaptchaAnswer
{
    private const float SecondsBeforeRestart = 0.5f;

    private readonly SynchronizationContext? context = SynchronizationContext.Current;

    public void gt4SuccessHandler(bool status, string response)
    {
        // The response proves to a server that the captcha was solved.
        Log.Info($"GT4Captcha callback onSuccess status: {status}");
        if (status) context?.Post(_ => captchaManager.SetSuccessCallback(), null);
    }

    public void gt4ErrorHandler(string error)
    {
        Log.Info($"GT4Captcha callback onFailed: {error}");
        context?.Post(_ => captchaManager.RestartCaptcha(SecondsBeforeRestart), null);
    }
}
