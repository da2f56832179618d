namespace Engine.UI;

/// <summary>Keeps at most one of its toggles on.</summary>
public sealed partial class ToggleGroup : UIComponent
{
    private readonly List<Toggle> _members = [];
    private Toggle? _last;

    /// <summary>Lets a tap switch the last one off.</summary>
    public bool AllowOff { get; set; }

    /// <summary>Takes in every toggle right below it that has no group.</summary>
    public bool TakesChildren { get; set; }

    /// <summary>The active toggles of the group.</summary>
    public IReadOnlyList<Toggle> Members => _members;

    public bool AnyOn => Active is not null;

    /// <summary>The toggle that is on; null for none.</summary>
    public Toggle? Active => _members.Find(static toggle => toggle.IsOn);

    public void TurnAllOff()
    {
        var allowed = AllowOff;
        AllowOff = true;
        foreach (var toggle in _members.ToArray()) toggle.IsOn = false;
        AllowOff = allowed;
    }

    internal void Join(Toggle toggle)
    {
        if (!_members.Contains(toggle)) _members.Add(toggle);
        // While hidden, toggles may have been switched on one after the other: the last one counts.
        if (toggle.IsOn && _last.Live() is { IsOn: true } last && last != toggle && last.Group == this) toggle.GiveWay(notify: true);
    }

    internal void Leave(Toggle toggle) => _members.Remove(toggle);

    internal bool MayTurnOff(Toggle toggle) => AllowOff || !ActiveAndEnabled || !toggle.ActiveAndEnabled || !ReferenceEquals(Active, toggle);

    internal void TurnOthersOff(Toggle on, bool notify)
    {
        _last = on;
        if (!ActiveAndEnabled || !on.ActiveAndEnabled) return;
        for (var i = _members.Count - 1; i >= 0; i--)
        {
            if (i < _members.Count && !ReferenceEquals(_members[i], on)) _members[i].GiveWay(notify);
        }
    }
}
