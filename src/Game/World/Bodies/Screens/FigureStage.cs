using System.Numerics;
using Engine.UI;
using MultiGame;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>The place of a screen where somebody stands. A camera of its own draws him as long as the place is seen, and dragging turns him.</summary>
public sealed partial class FigureStage : UIComponent
{
    [Authored] private CharacterUISlot _slotPrefab = null!;
    [Authored] private RawImage _view = null!;
    [Authored] private UIDragComponent? _drag;

    private CharacterUISlot? _slot;
    private ActorObject? _monster;

    /// <summary>The body still puts on its parts.</summary>
    public bool IsDressing => _monster && _monster.IsChangeSkin;

    /// <summary>Shows a player's character, or changes the clothes of the one that is shown.</summary>
    /// <param name="isFromBehind">For what is worn on the back.</param>
    public void Dress(CharacterAppearanceInfo look, bool isFromBehind = false) => Prepare(Vector2.Zero, new Vector3(0, isFromBehind ? HalfTurn : 0, 0)).Dress(look);

    /// <summary>Shows a monster; false when there is no body for it.</summary>
    public bool Show(MonsterRow row, Vector2 offset, Vector3 rotation, float scale)
    {
        Clear();
        var slot = Prepare(offset, rotation);
        _monster = Global.CharacterManager.SpawnActorObject(
            -1, eObjectType.MONSTER, eObjectLayer.UIModel, row.Resource_Path_ID, null,
            Utility.GetCommanderPath(eObjectType.MONSTER, row.Monster_ID)?.InGameControllerPath ?? "", useOptimize: false, partsLoadAsync: true);
        if (_monster == null) return false;
        slot.CharacterUISlotData.Transform.LocalScale = new Vector3(scale);
        slot.Init(_monster, row.Resource_Path_ID);
        return true;
    }

    /// <summary>Lets the monster go.</summary>
    public void Clear()
    {
        if (_monster) Global.ObjectManager.Destroy(_monster, true);
        _monster = null;
    }

    protected override void OnEnabled() => Draw(true);

    protected override void OnDisabled() => Draw(false);

    protected override void OnDestroyed()
    {
        Clear();
        if (_slot) EngineObject.Destroy(_slot.Owner);
        if (_view && _view.Texture is { } picture) EngineObject.Destroy(picture);
    }

    private void Draw(bool isSeen)
    {
        if (_slot == null) return;
        _slot.Show(isSeen);
        _slot._Camera.Target = isSeen ? _view.Texture as RenderTexture : null;
    }

    private CharacterUISlot Prepare(Vector2 offset, Vector3 rotation)
    {
        if (_slot == null)
        {
            _slot = _slotPrefab.Copy();
            // Whoever was turned round stays so when the screen comes back.
            _slot.CharacterUISlotData.IsInitializingQuaternion = false;
            var pixels = _view.Rect.Size * (_view.GetComponentInParent<CanvasScaler>()?.Factor ?? 1);
            _view.Texture = _slot._Camera.Target = new RenderTexture((int)pixels.X, (int)pixels.Y);
            if (_drag) _drag.onDraged = _slot.OnDrag;
        }
        _slot.Initialize(offset, rotation);
        // The body stands where the stage's canvas lies, which is only known then.
        Canvas.UpdateAll();
        return _slot;
    }
}
