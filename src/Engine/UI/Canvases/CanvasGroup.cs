namespace Engine.UI;

/// <summary>Fades, locks or lets taps through for its object and all below it.</summary>
public sealed partial class CanvasGroup : UIComponent
{
    private float _alpha = 1;
    private bool _interactable = true;
    private bool _blocksHits = true;
    private bool _ignoresParents;

    public float Alpha
    {
        get => _alpha;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (_alpha == value) return;
            _alpha = value;
            Canvas.MarkAbove(Transform);
        }
    }

    /// <summary>False locks the controls below.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable == value) return;
            _interactable = value;
            TellControls();
        }
    }

    /// <summary>False lets taps fall through to what lies behind.</summary>
    public bool BlocksHits
    {
        get => _blocksHits;
        set
        {
            if (_blocksHits == value) return;
            _blocksHits = value;
            Canvas.MarkAbove(Transform);
        }
    }

    /// <summary>Takes no notice of groups further up.</summary>
    public bool IgnoresParents
    {
        get => _ignoresParents;
        set
        {
            if (_ignoresParents == value) return;
            _ignoresParents = value;
            TellControls();
            Canvas.MarkAbove(Transform);
        }
    }

    protected override void OnEnabled() => Follow();

    protected override void OnDisabled() => Follow();

    private void Follow()
    {
        TellControls();
        Canvas.MarkAbove(Transform);
    }

    /// <summary>Whether the groups from an object upwards let its controls be used.</summary>
    internal static bool Allows(Transform? at)
    {
        for (; at != null; at = at.Parent)
            if (at.Owner.GetComponent<CanvasGroup>() is { Enabled: true } group)
            {
                if (!group._interactable) return false;
                if (group._ignoresParents) return true;
            }
        return true;
    }

    private void TellControls() => Tell(Transform);

    private static void Tell(Transform at)
    {
        // A control may show its new state with a tween that it adds to its object.
        var components = at.Owner.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Selectable control) control.FollowInteractable();
        foreach (var child in at.Children) Tell(child);
    }
}
