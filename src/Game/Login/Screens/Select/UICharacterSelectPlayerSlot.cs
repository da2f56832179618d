using System.Collections;
using System.Numerics;

namespace Game;

/// <summary>
/// The stage on which the account's characters are looked at. Every class has its place and its camera shots; the guardian stands
/// beside its character.
/// </summary>
public sealed partial class UICharacterSelectPlayerSlot : CharacterStage
{
    [Authored] private SlotInfo[] _slotInfos = [];

    /// <summary>Ways from far to near in a second.</summary>
    [Authored] private float _zoomSpeed = 2;

    /// <summary>How long the camera takes to another character, as a share of its shot.</summary>
    [Authored] private float _blendTimeActorChanged = 0.3f;

    private Animator? _cameraAnimator;
    private SlotInfo? _currentSlotInfo;
    /// <summary>In metres, clear of the widest hat, and low enough for the whole of it to be seen.</summary>
    private const float OtherSide = -0.85f, Lower = 0.25f;

    private Guardian? _guardian;

    /// <summary>0 near, 1 far.</summary>
    private float _zoomPlayTime = 1;
    private bool _needReflectUpdate = true;

    /// <summary>Places a character, which stays its page's. One whose class has no place is left where it is.</summary>
    public void SetActorObject(eCharacterClassType classType, ActorObject actor)
    {
        StopAllRoutines();
        DestroyReflectInfo();
        _currentSlotInfo = Array.Find(_slotInfos, slot => slot._classType == classType);
        _actorObject = _currentSlotInfo is null ? null : actor;
        if (_currentSlotInfo?._positionSlot.Live() is not { } place) return;
        actor.Transform.SetPositionAndRotation(place.Position, place.WorldRotation);
        actor.Transform.LocalScale = place.LocalScale;
        _needReflectUpdate = true;
        // Nobody sees it half dressed.
        actor.VisibleSkin(false);
        if (_cameraAnimator) _cameraAnimator.Fade(TextHash.Of(_currentSlotInfo._zoomAnimStateName), _blendTimeActorChanged);
        ShowZoom(_zoomPlayTime);
        FindHead();
    }

    /// <summary>The camera comes to the character and stays near.</summary>
    public void PlayAppear()
    {
        if (_cameraAnimator == null || _currentSlotInfo is null) return;
        _cameraAnimator.Play(TextHash.Of(_currentSlotInfo._appearAnimStateName));
        _zoomPlayTime = 0;
    }

    public void PlayZoomIn() => StartZoom(0);

    public void PlayZoomOut() => StartZoom(1);

    public void PlayZoomInImmediate() => Zoom(0);

    public void PlayZoomOutImmediate() => Zoom(1);

    public void CreateGuardian(ActorObject owner, eCharacterClassType classType, int guardianId, int level, byte[] enchantLevels)
    {
        if (guardianId > 0 && _guardian == null)
            _guardian = GuardianCreateHelper.CreateGuardian(owner, classType, guardianId, level, enchantLevels, eObjectLayer.UIModel);
        // In the world it floats behind the hand with the weapon, which would hide it here.
        if (_guardian) _guardian.Elsewhere = new Vector3(OtherSide, _guardian.Place.Y - Lower, 0);
    }

    public void DestroyGuardian()
    {
        if (_guardian) _guardian.Release(false);
        _guardian = null;
    }

    protected override void OnCreated()
    {
        _cameraAnimator = Owner.GetComponentInChildren<Animator>(includeInactive: true);
        _camera = Owner.GetComponentInChildren<Camera>(includeInactive: true);
    }

    protected override void OnFrame()
    {
        if (_actorObject == null) return;
        if (_actorObject.IsChangeSkin)
        {
            _needReflectUpdate = true;
        }
        else if (_needReflectUpdate)
        {
            _needReflectUpdate = false;
            _actorObject.VisibleSkin(true);
            ShowMirror(_actorObject.Transform.Position.Y);
        }
    }

    protected override void OnLateFrame()
    {
        HeadRotationEnable(Input.TouchCount == 0 && !Input.Held(MouseButton.Left) && !Input.Held(MouseButton.Right));
        ScreenLight.Shine(_actorObject, Light);
        if (_actorObject) UpdateMirror(_actorObject.Transform.Position.Y);
        UpdateHeadRotation();
    }

    protected override void OnDisabled()
    {
        DestroyReflectInfo();
        DestroyGuardian();
    }

    private void StartZoom(float target)
    {
        StopAllRoutines();
        StartRoutine(ZoomTo(target));
    }

    private IEnumerator ZoomTo(float target)
    {
        PlayZoomShot();
        while (true)
        {
            var step = Clock.Delta * _zoomSpeed;
            ShowZoom(target < _zoomPlayTime ? MathF.Max(_zoomPlayTime - step, target) : MathF.Min(_zoomPlayTime + step, target));
            if (_zoomPlayTime == target) yield break;
            yield return null;
        }
    }

    private void Zoom(float target)
    {
        PlayZoomShot();
        ShowZoom(target);
    }

    private void PlayZoomShot()
    {
        if (_cameraAnimator && _currentSlotInfo is not null) _cameraAnimator.Play(TextHash.Of(_currentSlotInfo._zoomAnimStateName));
    }

    private void ShowZoom(float zoom)
    {
        _zoomPlayTime = zoom;
        if (_cameraAnimator) _cameraAnimator.SetFloat(s_playTime, zoom);
    }
}
