/*
 * Shows an area's name and, if there is one, its subtitle while an animation plays. Open fills in
 * the texts and starts the animation from its beginning; OnFrame finalizes the HUD once the
 * animation is missing or no longer enabled.
 */
using Engine.Tweens;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Names the area to which the player has come, for as long as its movement lasts.</summary>
public abstract partial class ZoneSign : UIHUD
{
    [Authored] private TextGraphic _txtZoneName = null!;
    [Authored] private TextGraphic _txtZoneType = null!;
    [Authored] private Tweener _zoneSignAnim = null!;

    public void Open()
    {
        var setting = Global.GameManager.IngameSetting;
        if (setting is not { TblGameMode.UsableAreaName: true, TblAreaPath: { } area })
        {
            SetActive(false);
            return;
        }
        _txtZoneName.Text = TextExtension.GetText(area.Title);
        if (_txtZoneType)
        {
            // A subtitle number below 1 means none, so its text is hidden and not looked up.
            _txtZoneType.Owner.SetActive(area.SubTitle >= 1);
            if (area.SubTitle >= 1) _txtZoneType.Text = TextExtension.GetText(area.SubTitle);
        }
        SetActive(true);
        if (_zoneSignAnim == null) return;
        _zoneSignAnim.Rewind();
        _zoneSignAnim.Play();
    }

    public void Close(bool isImmediate) => FinalizeHUD();

    protected override void OnFrame()
    {
        if (_zoneSignAnim is not { Enabled: true }) FinalizeHUD();
    }
}
