/*
 * Wires the four buttons of the question: three of them only hide it, while the right one runs the
 * action given to Init and then hides it.
 */
using Engine.UI;

namespace Game;

/// <summary>Asks whether the player wants to leave out a lesson.</summary>
public sealed partial class UIForceTutorialSkipPopup : UIComponent
{
    [Authored] private Button _btnLeft = null!;
    [Authored] private Button _btnRight = null!;
    [Authored] private Button _btnClose = null!;
    [Authored] private Button _btnBGDim = null!;

    private Action? _rightButtonEvent;

    public void Init(Action? rightButtonEvetn_)
    {
        _rightButtonEvent = rightButtonEvetn_;
        foreach (var button in (Button[])[_btnLeft, _btnClose, _btnBGDim]) button.OnClick.Set(Hide);
        _btnRight.OnClick.Set(() =>
        {
            _rightButtonEvent?.Invoke();
            Hide();
        });
    }

    /// <summary>
    /// The action may have closed the overlay around this popup, so Owner is checked with Live()
    /// first.
    /// </summary>
    private void Hide() => Owner.Live()?.SetActive(false);
}
