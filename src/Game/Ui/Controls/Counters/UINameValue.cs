/*
 * Finds its two labels by the names of their objects when it is created, and the setters then
 * write into whichever were found. Calls before OnCreated change nothing, because the labels are
 * still null and nothing is remembered for later.
 */
using Engine.UI;

namespace Game;

/// <summary>A name and its value beside each other.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UINameValue : UIComponent
{
    private TextGraphic? nameText;
    private TextGraphic? valueText;

    public void SetData(string name, string value)
    {
        if (nameText) nameText.Text = name;
        if (valueText) valueText.Text = value;
    }

    public void SetTextColor(Color nameColor, Color valueColor)
    {
        if (nameText) nameText.Color = nameColor;
        if (valueText) valueText.Color = valueColor;
    }

    protected override void OnCreated()
    {
        nameText = Utility.FindChildByName<TextGraphic>(Transform, "link_NameText");
        valueText = Utility.FindChildByName<TextGraphic>(Transform, "link_ValueText");
    }
}
