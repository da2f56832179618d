using Engine.UI;

namespace Game;

/// <summary>A guardian that may be drawn: its picture and the colour of its grade.</summary>
public sealed partial class GuardianGachaSlot : UIComponent
{
    [Authored] private Image imgQaulityBg = null!;
    [Authored] private Image imgIcon = null!;

    public void SetData(TBL.Guardian.Guardian? tblGuardian)
    {
        if (tblGuardian is not null) Goods.LookOf(tblGuardian).Paint(imgIcon, imgQaulityBg);
    }
}
