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

    /// <summary>Nobody has read anything sooner. The second of two quick presses would agree to a question that the first has brought up.</summary>
    private const double SecondsToSee = 0.25;

    /// <summary>For windows that follow a conversation, which goes on with the space bar.</summary>
    [Authored] private bool _takesSpace;

    /// <summary>For questions that do not wait for the end of a fight, in which the space bar strikes.</summary>
    [Authored] private bool _leavesSpaceToFight;

    /// <summary>The press that ended some writing, or that opened this screen, is not meant for the button.</summary>
    private bool _isReady;

    /// <summary>Begins with the first frame after it came up, however long that took to draw.</summary>
    private double? _seenSince;

    protected override void OnEnabled() => (_isReady, _seenSince) = (false, null);

    protected override void OnFrame()
    {
        _seenSince ??= Clock.UnscaledTime;
        if (!_isReady || !(HearsReturn || HearsSpace) || GetComponentInParent<UIWidget>().Live() is { LeavesWorldInUse: true }) return;
        if (Owner.GetComponentsInChildren<Button>() is not [.., var button]) CloseWindow();
        else if (button.IsInReach) Click(button);
    }

    protected override void OnLateFrame() => _isReady = !(Host.Current.Pointer.Selected is { } selected && selected.GetComponent<InputField>());

    private bool HearsReturn => Input.WentDown(Key.Return) && Clock.UnscaledTime - Math.Max(_seenSince ?? 0, Global.UIManager.AnsweredTime) >= SecondsToSee;

    private bool HearsSpace => _takesSpace && Input.WentDown(Key.Space) && Clock.UnscaledTime - _seenSince >= SecondsToNotice
        && !(_leavesSpaceToFight && OwnPlayer.Current is { IsPeaceful: false });

    private static void Click(Button button)
    {
        Global.UIManager.AnsweredTime = Clock.UnscaledTime;
        Global.UIManager.CloseTooltips();
        if (button.GetComponent<UISound>() is { } sound) sound.PlaySound();
        button.OnClick.Invoke();
    }

    private void CloseWindow()
    {
        if (GetComponentInParent<UIWidget>().Live() is not { } window) return;
        Global.UIManager.CloseTooltips();
        if (!Global.UIManager.IsInFront(window)) return;
        Global.UIManager.AnsweredTime = Clock.UnscaledTime;
        window.SetEventBackButton();
    }
}
