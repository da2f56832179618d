using Engine.UI;

namespace RTC.UI;

/// <summary>A command that begins with what is being typed.</summary>
public sealed partial class AutocompleteItem : PoolableGameObject
{
    [Authored] private TextGraphic _name = null!;
    [Authored] private Button _button = null!;

    public new string Name
    {
        get => _name.Text;
        set => _name.Text = value;
    }

    public Button Button => _button;
}
