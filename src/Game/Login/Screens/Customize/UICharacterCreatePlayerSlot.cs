/*
 * Runs the stand that carries the character being shaped. SetActorObject removes the old body,
 * spawns a new one, keeps the camera blank while its parts load, then plays the entrance and zooms
 * to the face. UpdateEquip later changes the clothes on that same body, so it does nothing until
 * one has been spawned. The camera's layers double as the signal behind IsSeen, and each late
 * frame renews light, head and mirror.
 */
using System.Collections;
using System.Numerics;
using DB.game;
using MultiGame;
using PlayerClass = TBL.PlayerTable.Character;

namespace Game;

/// <summary>The turntable on which a new character is shaped.</summary>
public sealed partial class UICharacterCreatePlayerSlot : CharacterStage
{
    private const float EntranceSeconds = 2.75f;
    /// <summary>
    /// As a layer mask this has all bits set, so the camera draws each layer; 0 draws none.
    /// </summary>
    private const int Everything = -1;

    /// <summary>How long a body may take to load before the player sees the stage without it.</summary>
    private const float Patience = 10;

    [Authored] private List<SlotInfo> _slotInfos = [];
    [Authored] private Animator _animator = null!;
    [Authored] private Transform _characterPosition = null!;

    private SlotInfo? _curSlotInfo;

    public ActorObject? actorObject => _actorObject.Live();

    /// <summary>The character stands there, fully dressed.</summary>
    public bool IsSeen => _camera && _camera.Layers != 0;

    /// <summary>Puts a new character on the stand; it comes in, then the camera goes near.</summary>
    public IEnumerator SetActorObject(eCharacterClassType classType, ItemId[] equipItems, t_customizing customizing)
    {
        // The old body and its mirror go first, and Prepare turns the stand before the new body is
        // attached to it.
        DestroyActorObject();
        Prepare(classType);
        if (Array.Find(PlayerClass.Array_, row => row.ClassType == classType) is not { } row) yield break;
        _actorObject = Global.CharacterManager.SpawnActorObject(
            -1, eObjectType.PLAYER, eObjectLayer.UIModel, row.Resource_Path_ID, new CharacterAppearanceInfo(classType, equipItems, null, customizing), "",
            useOptimize: false, partsLoadAsync: true);
        if (_actorObject == null) yield break;
        // With its local transform reset, the body takes its place and facing from the stand,
        // which is also what AddActorRotation turns.
        _actorObject.Transform.SetParent(_characterPosition, keepWorld: false);
        _actorObject.Transform.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);

        // Nobody sees it half dressed.
        if (_camera) _camera.Layers = 0;
        // Unscaled time keeps the limit real when the game clock is slowed. A wait begun at 100
        // ends at 110 at the latest, and the entrance then goes on even if the body is not ready.
        for (var end = Clock.UnscaledTime + Patience; !IsReady && Clock.UnscaledTime < end;) yield return null;
        HeadRotationEnable(false);
        FindHead();
        CreateReflectInfo();
        // Set before the camera draws again, so the first visible picture is the whole body and
        // SetZoom(0) later travels the full way.
        SetZoomImmediate(1);
        if (_camera) _camera.Layers = Everything;
        Pose(CharacterAnimatorHash.CreateIn, CharacterAnimatorHash.CreateIdle, CharacterAnimatorHash.CreateZoom);
        yield return Wait.Seconds(EntranceSeconds);
        SetZoom(0);
        HeadRotationEnable(true);
    }

    /// <summary>Dresses the character anew.</summary>
    public IEnumerator UpdateEquip(eCharacterClassType classType, ItemId[] equipList, t_customizing customizing)
    {
        if (_actorObject == null) yield break;
        _actorObject.SetParts(new CharacterAppearanceInfo(classType, equipList, null, customizing), 0);
        while (_actorObject && _actorObject.IsChangeSkin) yield return null;
        // The mirror is rebuilt only after the new parts are in; the wait above also ends if the
        // body is destroyed.
        CreateReflectInfo();
    }

    public void DestroyActorObject()
    {
        if (_actorObject) Global.ObjectManager.Destroy(_actorObject, true);
        _actorObject = null;
        DestroyReflectInfo();
    }

    public void AddActorRotation(float addAngle)
    {
        // Normalizing stops rounding errors from building up over many small drags.
        if (_actorObject && _characterPosition)
            _characterPosition.LocalRotation = Quaternion.Normalize(_characterPosition.LocalRotation * Rotation.AroundAxis(Vector3.UnitY, addAngle));
    }

    public void CreateReflectInfo() => ShowMirror(Floor);

    protected override void OnLateFrame()
    {
        ScreenLight.Shine(_actorObject, Light);
        UpdateHeadRotation();
        UpdateMirror(Floor);
    }

    protected override void OnDestroyed() => DestroyActorObject();

    /// <summary>
    /// Parts load asynchronously, so a spawned body counts as ready only with its modules and
    /// animator present and no skin change running.
    /// </summary>
    private bool IsReady =>
        _actorObject && _actorObject._partsModule && _actorObject._animationModule && _actorObject._animationModule.BaseAnimator && !_actorObject.IsChangeSkin;

    private float Floor => _characterPosition ? _characterPosition.Position.Y : 0;

    private void Prepare(eCharacterClassType classType)
    {
        // A class without an entry keeps the previous camera state and zoom time, and faces 0
        // degrees.
        _curSlotInfo = _slotInfos.Find(slot => slot._classType == classType);
        if (_animator && _curSlotInfo is not null)
        {
            _animator.Play(TextHash.Of(_curSlotInfo._zoomAnimStateName));
            // Applies the state at once, so that the clip read next belongs to it. Its length
            // becomes the time of a full zoom: with a 2 second clip, a frame of 0.1 seconds moves
            // the zoom by 0.05.
            _animator.Evaluate(0);
            if (_animator.CurrentClips() is [var shot, ..]) _zoomAnimTime = shot.Length;
        }
        _characterPosition.LocalRotation = Rotation.FromEuler(0, _curSlotInfo?._initRotation ?? 0);
    }

    /// <summary>
    /// Resets the other triggers first, since one still pending could fire later and undo the new
    /// pose; without a live animator nothing happens.
    /// </summary>
    private void Pose(int next, params ReadOnlySpan<int> others)
    {
        if (_actorObject.Live()?._animationModule.Live()?.BaseAnimator.Live() is not { } body) return;
        foreach (var other in others) body.ResetTrigger(other);
        body.SetTrigger(next);
    }
}
