/*
 * Lets the player see the character from nearer, from farther or from another side. Buttons,
 * drags, pinches and the wheel are all passed on to _playerSlot, where zoom 0 is near and 1 is
 * far. After a zoom, one of the two zoom buttons is shown, the one for the opposite way.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

public sealed partial class UICharacterCreateCustomizingScene
{
    /// <summary>
    /// Negative, so a drag of 100 pixels to the right turns the character by -50 degrees.
    /// </summary>
    private const float DegreesPerPixel = -0.5f;

    [Authored] private Button _zoomInBtn = null!;
    [Authored] private Button _zoomOutBtn = null!;
    [Authored] private UIDragComponent _rotateDrag = null!;

    public void OnClick_ZoomIn()
    {
        if (_playerSlot) _playerSlot.SetZoom(0);
        ShowZoomButtons(isNear: true);
    }

    public void OnClick_ZoomOut()
    {
        if (_playerSlot) _playerSlot.SetZoom(1);
        ShowZoomButtons(isNear: false);
    }

    /// <summary>A head that went on following the camera would seem loose while the body turns.</summary>
    public void OnBeginDrag_CustomDragComponent() => _playerSlot.Live()?.HeadRotationEnable(false);

    public void OnEndDrag_CustomDragComponent() => _playerSlot.Live()?.HeadRotationEnable(true);

    public void OnDraged_CustomDragComponent(Vector2 delta) => _playerSlot.Live()?.AddActorRotation(delta.X * DegreesPerPixel);

    public void OnDraged_CustomZoomDragComponent(float zoomInValue)
    {
        if (_playerSlot == null) return;
        _playerSlot.SetZoomImmediate(_playerSlot.ZoomValue + zoomInValue);
        // Reads the zoom back from the slot after setting it, so the buttons follow the value that
        // it holds; exactly 0.5 counts as near.
        ShowZoomButtons(isNear: _playerSlot.ZoomValue <= 0.5f);
    }

    private void BindCamera()
    {
        _zoomInBtn.OnClick.Set(OnClick_ZoomIn);
        _zoomOutBtn.OnClick.Set(OnClick_ZoomOut);
        // Without a drag component the zoom buttons still work.
        if (_rotateDrag == null) return;
        _rotateDrag.onBeginDrag = OnBeginDrag_CustomDragComponent;
        _rotateDrag.onDraged = OnDraged_CustomDragComponent;
        _rotateDrag.onEndDrag = OnEndDrag_CustomDragComponent;
        _rotateDrag.onZoomDrag = OnDraged_CustomZoomDragComponent;
        // Fingers that part show more of the character; the wheel brings it closer, as everywhere.
        _rotateDrag.onWheel = share => OnDraged_CustomZoomDragComponent(-share);
    }

    private void ShowZoomButtons(bool isNear)
    {
        _zoomInBtn.Show(!isNear);
        _zoomOutBtn.Show(isNear);
    }
}
