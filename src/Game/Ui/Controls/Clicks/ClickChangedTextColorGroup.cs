/*
 * Members add themselves when they start; the one that was clicked then reports here, and the rest
 * get their former colour back.
 */
using Engine.UI;

namespace Game;

/// <summary>Lets one of its texts have the colour of the click.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class ClickChangedTextColorGroup : UIComponent
{
    private readonly List<ClickChangedTextColor> targetChangedTextColorList = [];

    public void Add(ClickChangedTextColor target) => targetChangedTextColorList.Add(target);

    public void SetTextChanged(ClickChangedTextColor colorTarget)
    {
        // The clicked one is skipped, or it would lose its new colour.
        foreach (var target in targetChangedTextColorList)
            if (target && target != colorTarget) target.SetTextChanged(false);
    }
}
