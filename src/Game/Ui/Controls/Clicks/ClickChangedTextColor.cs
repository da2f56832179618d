/*
 * A release gives the text its click colour and tells the group, which calls SetTextChanged(false)
 * on the other members.
 */
using Engine.UI;

namespace Game;

/// <summary>Colours its text when it is clicked, until another of its group is.</summary>
public sealed partial class ClickChangedTextColor : UIComponent, IPointerUp
{
    public Color clickTextColor = Color.White;
    public ClickChangedTextColorGroup? group;

    private TextGraphic? text;
    private Color unClickTextColor = Color.White;

    public void SetTextChanged(bool isClick)
    {
        if (text == null) return;
        text.Color = isClick ? clickTextColor : unClickTextColor;
        // Only true goes on to the group; its calls with false end here, so members don't call
        // each other endlessly.
        if (isClick && group) group.SetTextChanged(this);
    }

    public void OnPointerUp(PointerEvent pointer) => SetTextChanged(true);

    protected override void OnStarted()
    {
        if (group) group.Add(this);
        text = GetComponentInChildren<TextGraphic>();
        // The colour found at the start is the one that comes back later.
        if (text) unClickTextColor = text.Color;
    }
}
