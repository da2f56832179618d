using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>A slot's copy far below the world, which its camera draws into a view of a screen as long as that is seen.</summary>
internal sealed class SlotView
{
    private readonly RenderTexture _picture;

    /// <param name="drag">Turns the body, looks it up and down, comes nearer and taps it.</param>
    public SlotView(CharacterUISlot prefab, RawImage view, UIDragComponent? drag = null)
    {
        Slot = prefab.Copy();
        _picture = view.NewPicture();
        if (drag) (drag.onDraged, drag.onZoomDrag, drag.onTapped) = (Slot.OnDrag, Slot.OnZoom, pointer => Tap(view.Rect, pointer));
        Draw(true);
    }

    public CharacterUISlot Slot { get; }

    public void Draw(bool isSeen)
    {
        if (Slot == null) return;
        Slot.Show(isSeen);
        Slot._Camera.Target = isSeen ? _picture : null;
    }

    /// <inheritdoc cref="CharacterUISlot.Initialize"/>
    public void Place(Vector2 offset, Vector3 rotation)
    {
        Slot.Initialize(offset, rotation);
        // The body stands where the slot's canvas lies, which is only known then.
        Canvas.UpdateAll();
    }

    public void Destroy()
    {
        if (Slot) EngineObject.Destroy(Slot.Owner);
        EngineObject.Destroy(_picture);
    }

    private void Tap(Rect view, PointerEvent pointer)
    {
        if (view.TryToLocal(pointer.PressPosition, pointer.PressCamera, out var local)) Slot.OnTap((local - view.Min) / view.Size);
    }
}
