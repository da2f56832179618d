using System.Numerics;
using Engine.UI;
using MultiGame;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>The place of a screen where somebody stands. A camera of its own draws him as long as the place is seen, and dragging turns him.</summary>
public sealed partial class FigureStage : UIComponent
{
    /// <summary>The height of a low body beside its breadth.</summary>
    private const float Low = 0.7f;

    [Authored] private CharacterUISlot _slotPrefab = null!;
    [Authored] private RawImage _view = null!;
    [Authored] private UIDragComponent? _drag;

    private SlotView? _shown;
    private ActorObject? _monster;

    /// <summary>The body still puts on its parts.</summary>
    public bool IsDressing => _monster && _monster.IsChangeSkin;

    /// <summary>Shows a player's character, or changes the clothes of the one that is shown, which stays turned as it is.</summary>
    public void Dress(CharacterAppearanceInfo look) => (_shown is { } place ? place.Slot : Prepare(Vector2.Zero, Vector3.Zero)).Dress(look);

    /// <summary>Shows a monster on a floor that mirrors it; false when there is no body for it.</summary>
    public bool Show(MonsterRow row, Vector2 offset, Vector3 rotation, float scale)
    {
        Clear();
        var slot = Prepare(offset, rotation);
        _monster = Global.CharacterManager.SpawnActorObject(
            -1, eObjectType.MONSTER, eObjectLayer.UIModel, row.Resource_Path_ID, null,
            Utility.GetCommanderPath(eObjectType.MONSTER, row.Monster_ID)?.InGameControllerPath ?? "", useOptimize: false, partsLoadAsync: true);
        if (_monster == null) return false;
        slot.CharacterUISlotData.Transform.LocalScale = new Vector3(scale);
        slot._useReflect = true;
        slot.Init(_monster, row.Resource_Path_ID);
        return true;
    }

    /// <summary>Looks down on a monster that is much broader than high: at eye level its claws hide its face. Its floor is left out, which one would have to see from above, too.</summary>
    public void LookDownOnLow(Vector2 offset, Vector3 rotation)
    {
        if (!_monster) return;
        Bounds? body = null;
        foreach (var part in _monster.Owner.GetComponentsInChildren<SkinnedMeshRenderer>()) body = body?.Including(part.Bounds) ?? part.Bounds;
        if (body is not { } box || box.Size.Y > box.Size.X * Low) return;
        var slot = Prepare(offset, rotation);
        slot._useReflect = false;
        slot.DestroyReflectInfo();
        slot.CharacterUISlotData.UpdateTransform();
    }

    /// <summary>Lets the monster go.</summary>
    public void Clear()
    {
        if (_monster) Global.ObjectManager.Destroy(_monster, true);
        _monster = null;
    }

    protected override void OnEnabled() => _shown?.Draw(true);

    protected override void OnDisabled() => _shown?.Draw(false);

    protected override void OnDestroyed()
    {
        Clear();
        _shown?.Destroy();
    }

    private CharacterUISlot Prepare(Vector2 offset, Vector3 rotation)
    {
        if (_shown is null)
        {
            _shown = new SlotView(_slotPrefab, _view, _drag);
            // Whoever was turned round stays so when the screen comes back.
            _shown.Slot.CharacterUISlotData.IsInitializingQuaternion = false;
        }
        _shown.Place(offset, rotation);
        return _shown.Slot;
    }
}
