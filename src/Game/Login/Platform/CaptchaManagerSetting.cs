namespace Game;

/// <summary>The values that <see cref="CaptchaManager"/> is tuned with: the program's ids with the captcha services.</summary>
public sealed partial class CaptchaManagerSetting : ManagerSetting
{
    public string gt4_aos_captchaId = "";
    public string gt4_ios_captchaId = "";
    public int gt4_webView_timeout = 10000;
    public string naver_captchaId = "";
}
