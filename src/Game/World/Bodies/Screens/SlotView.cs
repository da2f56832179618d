using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>A slot's copy far below the world, which its camera draws into a view of a screen as long as that is seen.</summary>
internal sealed class SlotView
{
    /// <summary>Further than a slot's camera sees.</summary>
    private const float Apart = 50;

    private readonly RenderTexture _picture;

    /// <summary>Beside the slots of other screens: who stood in the same place would be seen in their pictures, too.</summary>
    private readonly Vector3 _aside;

    /// <param name="drag">Turns the body, looks it up and down, comes nearer and taps it.</param>
    public SlotView(CharacterUISlot prefab, RawImage view, UIDragComponent? drag = null)
    {
        var taken = Scenes.FindComponents<CharacterUISlot>(includeInactive: true).ConvertAll(static slot => slot.Transform.Position.X);
        while (taken.Contains(_aside.X)) _aside.X += Apart;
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
        Slot.Transform.Position += _aside;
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
