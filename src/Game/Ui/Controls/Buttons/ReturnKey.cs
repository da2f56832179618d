using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Has the return key click the last button in its object, while nothing lies over that and nobody writes.</summary>
public sealed partial class ReturnKey : Component
{
    private readonly List<SceneObject> _hits = [];

    /// <summary>The press that ended some writing, or that opened this screen, is not meant for the button.</summary>
    private bool _isReady;

    protected override void OnEnabled() => _isReady = false;

    protected override void OnFrame()
    {
        if (!_isReady || !Input.WentDown(Key.Return) || Owner.GetComponentsInChildren<Button>() is not [.., var button] || !IsInReach(button)) return;
        if (button.GetComponent<UISound>() is { } sound) sound.PlaySound();
        button.OnClick.Invoke();
    }

    protected override void OnLateFrame() => _isReady = !(Host.Current.Pointer.Selected is { } selected && selected.GetComponent<InputField>());

    private bool IsInReach(Button button)
    {
        if (!Host.Current.Pointer.Enabled || !button.IsInteractable) return false;
        var rect = (Rect)button.Transform;
        _hits.Clear();
        var eye = button.GetComponentInParent<Canvas>()!.Root.Camera;
        Host.Current.Pointer.FindHits(Rect.ToScreen(rect.ToWorld(new Vector3(rect.Center, 0)), eye), _hits);
        return _hits is [var top, ..] && top.Transform.IsChildOf(button.Transform);
    }
}
