/*
 * Measures the first child and the parent once, at creation; CalculatorSpacing then shows the
 * first children up to the count and derives the layout's spacing from those widths.
 */
using Engine.UI;

namespace Game;

/// <summary>Spreads so many of its children over the width of its parent.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UIHorizontalLayoutControll : UIComponent
{
    private HorizontalLayout? horizontalLayout;
    private float _childSizeX;
    private float _parentSizeX;

    public void CalculatorSpacing(int count)
    {
        if (horizontalLayout == null) return;
        for (var i = 0; i < Transform.ChildCount; i++) Transform.GetChild(i).Owner.SetActive(i < count);
        // With a parent of 400 and 5 children of 50, the step is 400 / 4 = 100 and the spacing 50.
        // A single child would divide by zero.
        horizontalLayout.Spacing = count > 1 ? _parentSizeX / (count - 1) - _childSizeX : 0;
    }

    protected override void OnCreated()
    {
        if (Transform.ChildCount == 0 || Transform.GetChild(0) is not Rect child) return;
        horizontalLayout = GetComponent<HorizontalLayout>();
        _childSizeX = child.Width;
        _parentSizeX = Transform.Parent is Rect parent ? parent.Width : 0;
    }
}
