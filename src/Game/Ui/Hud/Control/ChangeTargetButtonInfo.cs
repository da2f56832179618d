/*
 * Connects four buttons, a key and taps on the camera stick with the targeting of the own player
 * and with the follow camera. OnStarted hooks everything up and remembers the touch control, so
 * that OnDestroyed can take the handler off the same object. The lock is not kept here but in
 * playerGlobalInfo; SetLock writes it and swaps the two lock buttons. The button and the key for
 * changing leave the choice to the player's Battle, while a tap finds its target by a ray.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Chooses whom the character and the camera look at: by buttons, by a key, and by a tap on somebody.</summary>
public partial class ChangeTargetButtonInfo : Component
{
    private const float Reach = 1000;
    /// <summary>
    /// A mask with the single bit of the enemy layer, so the ray of a tap meets nothing on other
    /// layers.
    /// </summary>
    private const int Enemies = 1 << (int)eObjectLayer.Enemy;

    /// <summary>Seen while the target is locked; a click frees it.</summary>
    [Authored] private Button _cameraOnTargetBtn = null!;
    [Authored] private Button _cameraFreeTargetBtn = null!;
    [Authored] private Button _changeTargetBtn = null!;
    [Authored] private Button _cameraResetBtn = null!;

    /// <summary>Changes the target, too.</summary>
    [Authored] private Key _key;

    private CameraTouch? touchControl;

    private static eTargetLockType Lock
    {
        get => Global.Instance.playerGlobalInfo.TargetLockType;
        set => Global.Instance.playerGlobalInfo.TargetLockType = value;
    }

    public void OnClick_OnTarget() => SetLock(eTargetLockType.Free);

    public void OnClick_FreeTarget() => SetLock(eTargetLockType.LockOn);

    public void OnClick_ChangeTarget()
    {
        if (OwnPlayer.Current is not { } player || player.AiController == null) return;
        // Without a PlayerControlInfo the reach is 0.
        var reach = player.GetComponent<PlayerControlInfo>().Live()?.recognizeMaxDistance ?? 0;
        player.Battle.SwitchTarget(reach, useLineCast: false, orderByPlayer: true);
    }

    public void OnClick_CmaeraReset() => Game?.FollowCamera.Live()?.MoveToBackPosition();

    /// <summary>Somebody was tapped, or the ground.</summary>
    public void OnClickEvent(Vector2 pos)
    {
        if (Global.GameManager.IngameSetting.AutoTargetType == eHudAutoTargetType.None) return;
        if (OwnPlayer.Current is not { } player || Game?.CameraMan.Live()?.Camera.Live() is not { } camera) return;
        var ray = camera.ScreenToRay(pos);
        // A tap that meets no enemy within Reach leaves the present target as it is.
        if (!Physics.Raycast(ray.Origin, ray.Direction, Reach, Enemies, out var hit)) return;
        // The collider may belong to a child of the character, hence the search upwards. The dead
        // are not chosen.
        if (hit.Collider.GetComponentInParent<Commander>() is not { } target || !target || target.Battle.IsDeathState) return;
        // Looking at the target is asked for only while the player stands still.
        player.SetTargetCharacter(target, lookAt: player.Movement.IsMoving == CharacterMovement.eMoveType.None, attachedFx: true);
    }

    protected override void OnStarted()
    {
        _cameraOnTargetBtn.OnClick.Set(OnClick_OnTarget);
        _cameraFreeTargetBtn.OnClick.Set(OnClick_FreeTarget);
        _changeTargetBtn.OnClick.Set(OnClick_ChangeTarget);
        _cameraResetBtn.OnClick.Set(OnClick_CmaeraReset);
        // Stores the same value again; what counts is that the two buttons match the lock from the
        // start.
        SetLock(Lock);
        touchControl = Global.UIManager.uiCameraStick?.cameraTouch;
        // Without a camera stick no taps are heard, but the buttons and the key still work.
        if (touchControl is not null) touchControl.onClickEvent += OnClickEvent;
    }

    protected override void OnFrame()
    {
        if (_key != Key.None && Input.WentDown(_key) && Global.UIManager.IsWorldInFront) OnClick_ChangeTarget();
    }

    protected override void OnDestroyed()
    {
        if (touchControl is not null) touchControl.onClickEvent -= OnClickEvent;
    }

    private static BaseGameManager? Game => Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live();

    private void SetLock(eTargetLockType type)
    {
        Lock = type;
        _cameraOnTargetBtn.Show(type == eTargetLockType.LockOn);
        _cameraFreeTargetBtn.Show(type == eTargetLockType.Free);
    }
}
