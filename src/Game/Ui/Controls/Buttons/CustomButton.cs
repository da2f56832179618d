using Engine.UI;

namespace Game;

/// <summary>A button with one action, for records that hold buttons. Clicks that arrive while the action runs are dropped.</summary>
[Authored]
public partial class CustomButton
{
    public Button? button;

    private bool isclickeventprocessing;

    public bool IsSetListener { get; private set; }

    /// <summary>Replaces the action.</summary>
    public void Set(Action? action)
    {
        isclickeventprocessing = false;
        if (IsSetListener) ClearListener();
        if (button == null) return;
        IsSetListener = true;
        button.OnClick.Add(() => OnclickAction(action));
    }

    public void OnclickAction(Action? action)
    {
        if (isclickeventprocessing) return;
        isclickeventprocessing = true;
        try
        {
            action?.Invoke();
        }
        finally
        {
            isclickeventprocessing = false;
        }
    }

    public void ClearListener()
    {
        IsSetListener = false;
        if (button) button.OnClick.RemoveAll();
    }

    public void SetActive(bool active) => button.Show(active);
}
