using Const;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Names a grade up to which items are searched, in the colour of the grade.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class GradeFilter : UIComponent
{
    private static readonly int[] s_texts = [110243, 110234, 110235, 110236, 110237, 110238, 110239, 110233];

    public GradeFilterType type;
    public TextGraphic? text;

    public void SetText()
    {
        if (text == null) return;
        if ((int)type >= 0 && (int)type < s_texts.Length) text.Text = TextExtension.GetText(s_texts[(int)type]);
        text.Color = ItemGradeColor.GetGraedColor((int)type);
    }

    protected override void OnStarted() => SetText();
}
