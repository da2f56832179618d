using System.Collections;
using Engine.UI;

namespace Game;

/// <summary>
/// Has the player read the characters of a distorted picture, which a web service supplies and checks. Without an account there the
/// popup stays empty. Nothing opens it: the service on one's own machine asks for no proof.
/// </summary>
public sealed partial class UICaptchaPopup : UIPopup
{
    private const int WrongAnswer = 11210100;

    /// <summary>The service's address, up to the first slash, and the account there.</summary>
    public string gateway = "";
    public string clientID = "";
    public string clientSecret = "";

    [Authored] private Image _captchaImage = null!;
    [Authored] private InputField _captchaInput = null!;
    [Authored] private Button _captchaOkBtn = null!;
    [Authored] private Button _captchaRefreshBtn = null!;
    private string captchaKey = "";
    private bool isRequesting;

    /// <summary>Called before the popup closes after a right answer.</summary>
    public Action? closeCallback { get; set; }

    /// <summary>Kept for callers; the callback is <see cref="closeCallback"/>.</summary>
    public void SetCloseCallback() { }

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _captchaOkBtn.OnClick.Set(OnClick_Ok);
        _captchaRefreshBtn.OnClick.Set(OnClick_Refresh);
    }

    public void OnClick_Refresh() => StartRequestCaptcha();

    public void OnClick_Ok()
    {
        if (!isRequesting) StartRoutine(Verify());
    }

    /// <summary>Asks for a new picture, unless one is on its way.</summary>
    public void StartRequestCaptcha()
    {
        if (isRequesting) return;
        _captchaInput.Text = "";
        ActivateCaptchaUI(false);
        StartRoutine(RequestPicture());
    }

    public void ActivateCaptchaUI(bool activate)
    {
        _captchaOkBtn.Interactable = activate;
        _captchaRefreshBtn.Interactable = activate;
        _captchaInput.Interactable = activate;
    }

    private IEnumerator RequestPicture()
    {
        isRequesting = true;
        using var key = Ask("0");
        yield return key.Send();
        if (key.Outcome == WebOutcome.Success)
        {
            captchaKey = JsonFields.Parse(key.Bytes)?.Member("key")?.ToString() ?? "";
            var query = $"?key={Uri.EscapeDataString(captchaKey)}&X-NCP-APIGW-API-KEY-ID={Uri.EscapeDataString(clientID)}";
            using var picture = WebRequest.Get($"{gateway}/captcha-bin/v1/ncaptcha{query}");
            yield return picture.Send();
            if (picture.Image is { } image) Show(image);
            else Log.Error($"There is no captcha picture: {picture.Error}");
        }
        else
        {
            Log.Error($"There is no captcha: {key.Error}");
        }
        isRequesting = false;
    }

    private void Show(Texture picture)
    {
        if (_captchaImage)
        {
            if (_captchaImage.Sprite is { } shown) EngineObject.Destroy(shown.Texture);
            _captchaImage.Sprite = new Sprite(picture);
            _captchaImage.Enabled = true;
        }
        ActivateCaptchaUI(true);
    }

    private IEnumerator Verify()
    {
        ActivateCaptchaUI(false);
        var answer = _captchaInput ? _captchaInput.Text : "";
        using var request = Ask($"1&key={Uri.EscapeDataString(captchaKey)}&value={Uri.EscapeDataString(answer)}");
        yield return request.Send();
        if (request.Outcome != WebOutcome.Success)
        {
            Log.Error($"The captcha cannot be checked: {request.Error} ({request.Status})");
            StartRequestCaptcha();
        }
        else if (JsonFields.Parse(request.Bytes)?.Member("result")?.ToString() == bool.TrueString)
        {
            closeCallback?.Invoke();
            OnClose(true);
        }
        else
        {
            if (_captchaInput) _captchaInput.Text = "";
            ActivateCaptchaUI(true);
            Global.UIManager.OpenMsgPopup(WrongAnswer);
        }
    }

    private WebRequest Ask(string code)
    {
        var request = WebRequest.Get($"{gateway}/captcha/v1/nkey?code={code}");
        request.SetHeader("X-NCP-APIGW-API-KEY-ID", clientID);
        request.SetHeader("X-NCP-APIGW-API-KEY", clientSecret);
        return request;
    }
}
