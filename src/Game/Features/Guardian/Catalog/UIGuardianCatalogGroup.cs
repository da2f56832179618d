using Engine.UI;
using TBL.Guardian;
using UIExtension;

namespace Game;

/// <summary>The heading over the guardians of a grade.</summary>
public sealed partial class UIGuardianCatalogGroup : UIComponent
{
    [Authored] private TextGraphic _title = null!;

    public void SetTitle(Grade grade)
    {
        (_title.Text, _title.Color) = (TextExtension.GetText(grade.ListTitleDesc), Utility.HexToColor(grade.NameFontColor));
    }
}
