/*
 * Checks the slot that shows a character's body on a screen: where it stands, how drags turn the
 * body or move the camera, how far the camera may go, and which background is visible. The
 * constructor builds the rig and a body with a head bone. A test sets the options it needs, hands
 * the body over with Init and then drags, either through the pointer events or through the slot's
 * own OnDrag and OnZoom.
 */
using System.Numerics;
using Engine.UI;

namespace Game.Tests.World.Screens;

public sealed class CharacterUISlotTests : GameHost
{
    private readonly CharacterUISlot _slot;
    private readonly ActorObject _body;
    private readonly Transform _head;

    public CharacterUISlotTests()
    {
        var rig = new SceneObject("Slot");
        // The rig stays inactive until camera, place and rectangle are assigned, so the slot does
        // not wake with these fields empty.
        rig.SetActive(false);
        var camera = new SceneObject("Camera", rig.Transform).AddComponent<Camera>();
        camera.FieldOfView = 30;
        var canvas = new SceneObject("Canvas", rig.Transform).AddComponent<Canvas>();
        canvas.Camera = camera;
        var place = canvas.Rect.Add<CharacterUISlotData>("Place");
        place.SetDistance(5);
        _slot = rig.AddComponent<CharacterUISlot>();
        (_slot._Camera, _slot.CharacterUISlotData, _slot.slotRectTransform) = (camera, place, (Rect)place.Transform);
        _slot.slotRectTransform.AnchoredPosition = new Vector2(100, 50);
        rig.SetActive(true);

        _body = new SceneObject("Body").AddComponent<ActorObject>();
        _head = new SceneObject("Bip001 Head", new SceneObject("Model", _body.Transform).AddComponent<Animator>().Transform).Transform;
        // This height is the upper limit that the camera reaches in the pitch test.
        _head.LocalPosition = new Vector3(0, 1.5f, 0);
    }

    [Fact]
    public void TheSlotStandsOutOfSightWithItsPlaceTurned()
    {
        _slot.Initialize(new Vector2(10, 20), new Vector3(0, 30, 0));
        // The offset is added to the anchored position from the constructor: (100, 50) + (10, 20)
        // = (110, 70). The turn of 30 gets half a circle on top, which gives 210.
        Assert.Equal((new Vector3(0, -100, 0), new Vector2(110, 70)), (_slot.Transform.Position, _slot.slotRectTransform!.AnchoredPosition));
        Assert.Equal(210, _slot.slotRectTransform.LocalEulerAngles.Y, 0.01f);
    }

    [Fact]
    public void ADragAcrossHalfTheScreenTurnsTheBody()
    {
        _slot.UseRolling = true;
        _slot.Init(_body, 0);
        Drag(new Vector2(640, 0));
        Host.Tick();
        // Dragging 640 to the right turns the body by 125 degrees in the negative direction, which
        // reads as 235.
        Assert.Equal(360 - 125, _body.Transform.EulerAngles.Y, 0.5f);
    }

    [Theory]
    [InlineData(700, 0)]
    [InlineData(-700, 1.5f)]
    public void TheCameraStaysBetweenFeetAndHead(float way, float height)
    {
        _slot.UsePitchZooming = true;
        _slot.Init(_body, 0);
        // Six drags add up to 4200, far more than the range, so the camera ends at its limit: at
        // the feet for a positive way and at the head, 1.5 higher, for a negative one.
        for (var i = 0; i < 6; i++) Drag(new Vector2(0, way));
        Assert.Equal(_body.Transform.Position.Y + height, _slot._Camera!.Transform.Position.Y, 0.01f);
    }

    [Fact]
    public void AScreensOwnControlLooksUpAndComesNearerUntilTheClothesChange()
    {
        _slot.UsePitchZooming = true;
        Canvas.UpdateAll();
        _slot.Init(_body, 0);
        var (camera, body) = (_slot._Camera.Transform, _body.Transform.Position);
        // The view right after Init is the reference. UpdateTransform must bring camera and body
        // back to exactly these positions, whatever drag and zoom did before.
        var whole = camera.Position;
        _slot.OnDrag(new Vector2(0, -100));
        _slot.OnZoom(0.1f);
        Assert.True(camera.Position.Y > whole.Y && camera.Position.Z > whole.Z, $"{whole} > {camera.Position}");
        _slot.UpdateTransform();
        Assert.Equal((whole, body), (camera.Position, _body.Transform.Position));
    }

    [Fact]
    public void OneBackgroundIsShownAtATime()
    {
        _slot.rootBG = new SceneObject("Backgrounds", _slot.Transform).Transform;
        _slot.defulatBG = new SceneObject("Own", _slot.rootBG);
        var other = new SceneObject("Other");
        _slot.SetBackGround(other);
        // The new background hides the own one and is moved under the common root. Passing null
        // later reverses the visibility.
        Assert.Equal((false, true, _slot.rootBG), (_slot.defulatBG.Active, other.Active, other.Transform.Parent));
        _slot.SetBackGround(null);
        Assert.Equal((true, false), (_slot.defulatBG.Active, other.Active));
    }

    private void Drag(Vector2 way)
    {
        // Both positions start equal and only Position moves afterwards, so the distance from the
        // press is exactly the way given. The casts choose the pointer handlers instead of the
        // slot's OnDrag for a plain vector.
        var pointer = new PointerEvent { Position = new Vector2(300, 360), PressPosition = new Vector2(300, 360) };
        ((IBeginDrag)_slot).OnBeginDrag(pointer);
        pointer.Position += way;
        ((IDrag)_slot).OnDrag(pointer);
        ((IEndDrag)_slot).OnEndDrag(pointer);
    }
}
