/*
 * Shows whether a sale succeeded and what it brought, as SetData is told; both buttons merely
 * close the popup.
 */
using System.Globalization;
using Engine.UI;

namespace Game;

/// <summary>What a sale has brought.</summary>
public sealed partial class UIItemSellResultPopup : UIPopup
{
    [Authored] private SceneObject successObj = null!;
    [Authored] private SceneObject failObj = null!;
    [Authored] private Button btnClose = null!;
    [Authored] private Button confirmBtn = null!;
    [Authored] private TextGraphic returnGoldText = null!;
    [Waiting("Things are sold for gold alone.")]
    [Authored] private TextGraphic? returnJewelText;

    public void SetData(bool bSuccess, long returnGold, int returnJewel)
    {
        // The two are switched against each other, so that a result left from an earlier sale
        // cannot stay beside the new one.
        successObj.Show(bSuccess);
        failObj.Show(!bSuccess);
        returnGoldText.Text = returnGold.ToString("n0", CultureInfo.InvariantCulture);
        // The jewel text may be absent, and then the amount is simply not shown.
        if (returnJewelText) returnJewelText.Text = returnJewel.ToString(CultureInfo.InvariantCulture);
    }

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        btnClose.OnClick.Set(() => OnClose(false));
        confirmBtn.OnClick.Set(() => OnClose(false));
    }
}
