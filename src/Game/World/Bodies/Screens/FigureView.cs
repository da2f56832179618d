using System.Numerics;
using DB.game;
using Engine.UI;
using TBL.ItemTable;

namespace Game;

/// <summary>
/// Shows the player's character in a screen, also in something that is only tried on. It stands on a stage of its own, far from the
/// world; dragging turns it.
/// </summary>
public sealed partial class FigureView : UIComponent
{
    private const float HalfTurn = 180;

    [Authored] private CharacterUISlot _stage = null!;
    [Authored] private RawImage _picture = null!;
    [Authored] private UIDragComponent? _drag;
    private CharacterUISlot? _slot;

    /// <param name="tried">The item that takes the place of what is worn there; 0 or less for none. What hangs on the back is shown from behind.</param>
    /// <param name="rotation">Degrees; 0 faces the player.</param>
    /// <param name="distance">From the stage's camera; none for the stage's own.</param>
    public void Dress(PCTables player, int tried, Vector2 offset, Vector3 rotation, float? distance = null)
    {
        OpenStage();
        var place = _slot!.CharacterUISlotData;
        if (Item.Map_.GetValueOrDefault(tried)?.InventoryType == eInvenItemType.CostumeBack)
        {
            // Whoever was turned round stays so when the screen comes back.
            place.IsInitializingQuaternion = false;
            rotation.Y += HalfTurn;
        }
        if (distance is { } far) place.SetDistance(far);
        _slot.Initialize(offset, rotation);
        // The body stands where the stage's canvas lies, which is only known then.
        Canvas.UpdateAll();
        _slot.Dress(player, Wearables(tried));
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (_slot == null) return;
        _slot.Show(true);
        _slot._Camera.Target = _picture.Texture as RenderTexture;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (_slot == null) return;
        _slot._Camera.Target = null;
        _slot.Show(false);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (_slot) EngineObject.Destroy(_slot.Owner);
        if (_picture && _picture.Texture is { } picture) EngineObject.Destroy(picture);
    }

    private void OpenStage()
    {
        if (_slot) return;
        _slot = _stage.Copy();
        _slot._useReflect = false;
        Canvas.UpdateAll();
        var pixels = _picture.Rect.Size * (_picture.GetComponentInParent<CanvasScaler>()?.Factor ?? 1);
        _picture.Texture = _slot._Camera.Target = new RenderTexture((int)pixels.X, (int)pixels.Y);
        if (_drag) _drag.onDraged = _slot.OnDrag;
    }

    private static List<t_item> Wearables(int item) =>
        Costume.Map_.ContainsKey(item) ? [new t_costume_equip_item { item_id = item }]
        : EquipItem.Map_.ContainsKey(item) ? [new t_equip_item { item_id = item }]
        : [];
}
