/*
 * Offers one call for each kind of thing to explain, all taking the position first. Every call
 * ends in Unbuilt.Tell, which gets neither the position nor the id.
 */
using System.Numerics;

namespace Game;

/// <summary>Explains an item, a currency or a title.</summary>
public partial class UIItemToolTipWidget : UIWidget
{
    public void SetItemToolTip(Vector3 pos, int itemIndex) => Unbuilt.Tell();

    public void SetCostToolTip(Vector3 pos, eCostType costType) => Unbuilt.Tell();

    public void SetTokenTooltip(Vector3 pos, eTokenUIType tokenType) => Unbuilt.Tell();

    public void SetTitleToolTip(Vector3 pos, short titleId) => Unbuilt.Tell();

    public void SetExpToolTip(Vector3 pos) => Unbuilt.Tell();

    public void SetGuardianTooltip(Vector3 pos, int guardianId) => Unbuilt.Tell();
}
