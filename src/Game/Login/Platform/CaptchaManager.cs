using System.Collections;

namespace Game;

/// <summary>Lets players prove that they are persons. A captcha that breaks off begins anew; only a solved one goes on.</summary>
public sealed partial class CaptchaManager : GlobalManager<CaptchaManagerSetting>
{
    private Action? successCallback;
    private CaptchaHandler? captchaHandler;

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        if (!Host.GameRuns) return;
        CreateRootObject("CaptchaHandler");
        captchaHandler = RootObject!.AddComponent<CaptchaHandler>();
    }

    public override void OnAppEnd() => DestroyRootObject();

    public void StartCaptcha(Action? callback, float delay)
    {
        successCallback = callback;
        RestartCaptcha(delay);
    }

    /// <summary>The callback stays that of the last start.</summary>
    public void RestartCaptcha(float delay) => Global.StartRoutine(PlayCaptcha(delay));

    public void SetSuccessCallback() => successCallback?.Invoke();

    public IEnumerator PlayCaptcha(float delay)
    {
        yield return Wait.Seconds(delay);
        if (captchaHandler) captchaHandler.StartGT4Captcha(this, Setting.gt4_aos_captchaId);
    }
}
