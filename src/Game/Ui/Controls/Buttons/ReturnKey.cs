using Engine.UI;

namespace Game;

/// <summary>
/// Has the return key click the last button in its object, or close the window when there is no button, while nothing lies over that and
/// nobody writes. Beside the world it means what it means there.
/// </summary>
public sealed partial class ReturnKey : Component
{
    /// <summary>Whoever is striking does not mean to close what has just come up.</summary>
    private const double SecondsToNotice = 0.6;

    /// <summary>For windows that follow a conversation, which goes on with the space bar.</summary>
    [Authored] private bool _takesSpace;

    /// <summary>For questions that do not wait for the end of a fight, in which the space bar strikes.</summary>
    [Authored] private bool _leavesSpaceToFight;

    /// <summary>The press that ended some writing, or that opened this screen, is not meant for the button.</summary>
    private bool _isReady;
    private double _openedTime;

    protected override void OnEnabled() => (_isReady, _openedTime) = (false, Clock.UnscaledTime);

    protected override void OnFrame()
    {
        if (!_isReady || !(Input.WentDown(Key.Return) || HearsSpace) || GetComponentInParent<UIWidget>().Live() is { LeavesWorldInUse: true }) return;
        if (Owner.GetComponentsInChildren<Button>() is not [.., var button]) CloseWindow();
        else if (button.IsInReach) Click(button);
    }

    protected override void OnLateFrame() => _isReady = !(Host.Current.Pointer.Selected is { } selected && selected.GetComponent<InputField>());

    private bool HearsSpace => _takesSpace && Input.WentDown(Key.Space) && Clock.UnscaledTime - _openedTime >= SecondsToNotice
        && !(_leavesSpaceToFight && OwnPlayer.Current is { IsPeaceful: false });

    private static void Click(Button button)
    {
        if (button.GetComponent<UISound>() is { } sound) sound.PlaySound();
        button.OnClick.Invoke();
    }

    private void CloseWindow()
    {
        if (GetComponentInParent<UIWidget>().Live() is { } window && Global.UIManager.IsInFront(window)) window.SetEventBackButton();
    }
}
