namespace Game;

/// <summary>Keeps at most one quest at a time in automatic mode.</summary>
public sealed class VostrelTypeToggleGroup
{
    private UIQuestQuickContainer? _activeOnToggle;

    /// <summary>The entry that was switched on last.</summary>
    public UIQuestQuickContainer? ActiveToggle
    {
        get => _activeOnToggle.Live();
        set => _activeOnToggle = value;
    }

    /// <summary>Switches an entry on in place of the active one, or the active one off.</summary>
    public void OnTap(UIQuestQuickContainer entry)
    {
        var active = ActiveToggle;
        active?.OnChangeToggle(false);
        ActiveToggle = active == entry ? null : entry;
        ActiveToggle?.OnChangeToggle(true);
    }

    public void Clear()
    {
        if (ActiveToggle is { IsOnToggle: true } active) active.OnChangeToggle(false);
        ActiveToggle = null;
    }
}
