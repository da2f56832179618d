namespace RTC.UI;

/// <summary>The console on the screen.</summary>
public sealed partial class ConsoleWindow : Component
{
    [Authored] private bool _startHidden = true;

    public bool IsOpen => Owner.Active;

    public void Open() => Owner.SetActive(true);

    public void Close() => Owner.SetActive(false);

    public void Toggle() => Owner.SetActive(!IsOpen);

    // Only now: what lies in the window wakes with it, and hears the console from then on.
    protected override void OnStarted()
    {
        if (_startHidden) Close();
    }
}
