/*
 * Lets the login sequence pass at once where no consent is needed, and otherwise waits for the
 * answer from UITermsOfServiceScene. Consent is stored, so later runs skip the question; a refusal
 * shows a message and then sets Retry, which runs the step again.
 */
using UIExtension;

namespace Game;

/// <summary>Asks players in Korea once for their consent to the terms of service.</summary>
public sealed class LoginTask_Terms : LoginTask
{
    private const string termsPrefsKey = "ConfirmTermsOfService";
    private const string CountryWithTerms = "KR";

    public override LoginSequence sequence => LoginSequence.Terms;

    public override void Run()
    {
        base.Run();
        // An unknown region (null) counts as one without terms; a stored 1 is an earlier consent.
        if (Global.LoginManager.NoticeRegion?.Name != CountryWithTerms || Preferences.GetInt(termsPrefsKey) == 1)
        {
            status = LoginTaskStatus.Succeeded;
        }
        else if (Global.UIManager.GetOrOpenUIScene<UITermsOfServiceScene>(false) is { } scene)
        {
            // After a refusal the scene may still be open with OnConfirm attached, so only a
            // missing callback is set.
            scene.confirmCallback ??= OnConfirm;
        }
        else
        {
            status = LoginTaskStatus.Failed;
            Log.Error("LoginTask_Terms Failed");
        }
    }

    private void OnConfirm(bool agree)
    {
        if (agree) OnAgree();
        else OnDisArgee();
    }

    private void OnAgree()
    {
        status = LoginTaskStatus.Succeeded;
        Preferences.SetInt(termsPrefsKey, 1);
        Preferences.Flush();
        Global.UIManager.CloseScene(false, false);
    }

    /// <summary>The scene stays open behind the message and asks again.</summary>
    private void OnDisArgee() => SystemMessage.Show(TextExtension.GetMessageText(2200), () => status = LoginTaskStatus.Retry);
}
