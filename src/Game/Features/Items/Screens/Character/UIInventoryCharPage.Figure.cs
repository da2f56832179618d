using System.Numerics;
using Engine.UI;

namespace Game;

// The figure stands in the world, far below; a camera of its own draws it for the page.
public partial class UIInventoryCharPage
{
    [Authored] private CharacterUISlot? _playerSlotPrefab;
    [Authored] private Vector2 _modelSlotOffset;
    [Authored] private Vector3 _modelSlotRotation;
    [Authored] private RawImage _thumbnailView = null!;

    /// <summary>Turns the figure.</summary>
    [Authored] private UIDragComponent? _drag;

    protected CharacterUISlot? _goPlayerSlot { get; private set; }

    /// <summary>Dresses the figure anew.</summary>
    public void ChangeParts()
    {
        if (_goPlayerSlot && InventoryCharacterTables is { } shown) _goPlayerSlot.Dress(shown);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (_goPlayerSlot == null) return;
        _goPlayerSlot.Show(true);
        _goPlayerSlot._Camera.Target = _thumbnailView.Texture as RenderTexture;
        ShowChangedPieces();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (_goPlayerSlot == null) return;
        _goPlayerSlot._Camera.Target = null;
        _goPlayerSlot.Show(false);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (_goPlayerSlot) EngineObject.Destroy(_goPlayerSlot.Owner);
        if (_thumbnailView && _thumbnailView.Texture is { } picture) EngineObject.Destroy(picture);
    }

    private void ShowFigure()
    {
        if (InventoryCharacterTables is not { } shown) return;
        if (_goPlayerSlot == null)
        {
            if (_playerSlotPrefab == null) return;
            _goPlayerSlot = _playerSlotPrefab.Copy();
            _goPlayerSlot._useReflect = false;
            var pixels = _thumbnailView.Rect.Size * (_thumbnailView.GetComponentInParent<CanvasScaler>()?.Factor ?? 1);
            _thumbnailView.Texture = _goPlayerSlot._Camera.Target = new RenderTexture((int)pixels.X, (int)pixels.Y);
            if (_drag) _drag.onDraged = _goPlayerSlot.OnDrag;
        }
        _goPlayerSlot.Initialize(_modelSlotOffset, _modelSlotRotation);
        // The body stands where the stage's canvas lies, which is only known then.
        Canvas.UpdateAll();
        _goPlayerSlot.Dress(shown);
        _goPlayerSlot.InitGuardian(shown.class_type, shown.FindEquipGuardian());
    }
}
