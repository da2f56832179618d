/*
 * Leads through two steps in one window: the account, then the password. ShowUIDPopup goes on to
 * ShowPasswordPopup once an account is written, while a caller that needs only the password starts
 * there. Open switches between the steps, Confirm ties button and Enter to the same action, and
 * the caller's action gets both values after the window has closed.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Asks for a wallet's account and password. The password leaves its field as soon as it is confirmed.</summary>
public sealed partial class UIExchangeScene_ConnectPopup : UIComponent
{
    [Authored] private Button _closeBtn = null!;
    [Authored] private SceneObject _uidPopup = null!;
    [Authored] private Button _uidConfirmBtn = null!;
    [Authored] private InputField _uidInputText = null!;
    [Authored] private SceneObject _passwordPopup = null!;
    [Authored] private Button _passwordConfirmBtn = null!;
    [Authored] private InputField _passwordInputText = null!;

    public void ShowUIDPopup(Action<string, string> onClose)
    {
        Open(_uidPopup);
        _uidInputText.Text = "";
        Confirm(_uidInputText, _uidConfirmBtn, () =>
        {
            // Blanks alone do nothing, and the window stays as it is.
            if (_uidInputText.Text.Trim() is { Length: > 0 } account) ShowPasswordPopup(onClose, account);
        });
    }

    public void ShowPasswordPopup(Action<string, string> onClose, string uid)
    {
        Open(_passwordPopup);
        Confirm(_passwordInputText, _passwordConfirmBtn, () =>
        {
            // Read before Close, which empties the field.
            var password = _passwordInputText.Text;
            Close();
            onClose(uid, password);
        });
    }

    public void Close()
    {
        _passwordInputText.Text = "";
        Owner.SetActive(false);
    }

    /// <summary>By the button, or with Enter in the field, where the player writes at once.</summary>
    private static void Confirm(InputField field, Button button, Action confirmed)
    {
        button.OnClick.Set(confirmed);
        field.OnSubmit.Set(_ => confirmed());
        field.Activate();
    }

    private void Open(SceneObject step)
    {
        Owner.SetActive(true);
        _closeBtn.OnClick.Set(Close);
        // The field is emptied on opening as well as on closing, so neither step starts with an
        // earlier password.
        _passwordInputText.Text = "";
        _uidPopup.SetActive(step == _uidPopup);
        _passwordPopup.SetActive(step == _passwordPopup);
        _uidConfirmBtn.Show(step == _uidPopup);
        _passwordConfirmBtn.Show(step == _passwordPopup);
    }
}
