using Engine.UI;

namespace Game;

/// <summary>An option with a few choices beside each other.</summary>
public sealed partial class OptionRow : UIComponent
{
    /// <summary>In the order of the option's values. Those that it does not have are switched off in the template.</summary>
    [Authored] private Toggle[] _choices = [];

    /// <param name="choose">Hears what the player chooses.</param>
    public void Init(int chosen, Action<int> choose)
    {
        foreach (var (value, choice) in _choices.Index())
            choice.OnValueChanged.Set(isOn =>
            {
                if (isOn) choose(value);
            });
        Show(chosen);
    }

    public void Show(int chosen)
    {
        foreach (var (value, choice) in _choices.Index()) choice.SetSilently(value == chosen);
    }
}
