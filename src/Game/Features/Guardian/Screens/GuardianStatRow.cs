using Engine.UI;
using TBL.EnumStat;
using UIExtension;

namespace Game;

/// <summary>A stat that a guardian gives to its friend, perhaps beside what it will be.</summary>
public sealed partial class GuardianStatRow : UIComponent
{
    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _value = null!;
    [Authored] private TextGraphic _next = null!;
    [Authored] private SceneObject _arrow = null!;

    internal void Fill(Info stat, float value, float? next)
    {
        _name.Text = stat.GetStatName();
        _value.Text = stat.GetStatValue(value);
        _next.Show(next is not null);
        _arrow.Show(next is not null);
        if (next is { } later) _next.Text = stat.GetStatValue(later);
    }
}
