namespace Game;

/// <summary>Hears how a captcha ended, on whatever thread its service runs.</summary>
public interface ICaptchaAnswer
{
    void gt4SuccessHandler(bool status, string response);

    void gt4ErrorHandler(string error);
}
