using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>One of the shares of health below which something is used by itself; 0 stands for never.</summary>
[Waiting("For screens; none needs it yet.")]
public partial class AutoConditionListItem : UIComponent
{
    private const int Never = 20070022, Below = 20070023;

    [Authored] private TextGraphic descText = null!;

    /// <summary>Percent.</summary>
    public float AutomaticUse { get; private set; }

    public void Init(int automaticUse)
    {
        AutomaticUse = automaticUse;
        descText.Text = automaticUse == 0 ? TextExtension.GetMessageText(Never) : TextExtension.GetMessageText(Below, automaticUse + "%");
    }
}
