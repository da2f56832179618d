/*
 * Draws the character as a figure into the page's raw image. ShowFigure builds the slot view when
 * first needed and later only places and dresses it again, while the enable, disable and destroy
 * hooks of the page switch its drawing or remove it.
 */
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

    private SlotView? _figure;

    protected CharacterUISlot? _goPlayerSlot => _figure?.Slot;

    /// <summary>Dresses the figure anew.</summary>
    public void ChangeParts()
    {
        if (_goPlayerSlot && InventoryCharacterTables is { } shown) _goPlayerSlot.Dress(shown);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Until a figure is built, the check for changed pieces is skipped as well.
        if (_figure is null) return;
        _figure.Draw(true);
        ShowChangedPieces();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _figure?.Draw(false);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _figure?.Destroy();
    }

    private void ShowFigure()
    {
        if (InventoryCharacterTables is not { } shown) return;
        if (_figure is null)
        {
            // Without a prefab the page goes on without a figure.
            if (_playerSlotPrefab == null) return;
            _figure = new SlotView(_playerSlotPrefab, _thumbnailView, _drag);
        }
        // Runs for a reused figure too, since the page may now show another character.
        _figure.Place(_modelSlotOffset, _modelSlotRotation);
        _figure.Slot.Dress(shown);
        _figure.Slot.InitGuardian(shown.class_type, shown.FindEquipGuardian());
    }
}
