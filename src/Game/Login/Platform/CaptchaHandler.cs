/*
 * Starts a captcha on the login's phone, with a PluginCallback that brings the answer back to the
 * given manager.
 */
namespace Game;

/// <summary>Asks the phone for a captcha.</summary>
public sealed partial class CaptchaHandler : Component
{
    private const int TimeoutMilliseconds = 10000;

    /// <summary>
    /// Call this on the main thread: PluginCallback keeps the synchronization context it is created
    /// on and posts the answers there.
    /// </summary>
    public void StartGT4Captcha(CaptchaManager manager, string captchaID) =>
        Global.LoginManager.Phone.StartCaptcha(captchaID, TimeoutMilliseconds, "en", new PluginCallback(manager));
}
