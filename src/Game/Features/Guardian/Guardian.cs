using System.Numerics;

namespace Game;

/// <summary>
/// The companion at somebody's side. It floats behind a shoulder, catches up when its friend walks on, and turns with them. Without a
/// friend it stays where it is put: so screens show it.
/// </summary>
public sealed partial class Guardian : Component
{
    public enum GuardianState
    {
        None = 0,
        Appear = 1,
        Disappear = 2,
        Idle = 3,
        Follow = 4,
        Skill = 5,
        LevelUp = 6,
        Failed = 7,
    }

    private const float IdleTime = 4, RelaxTime = 4, TurnSpeed = 180, FacesAway = 1;
    private const float FollowSmooth = 0.5f, FollowDistance = 0.2f, Arrived = 0.1f;
    private const float EntranceTime = 1.5f, SkillTime = 1;

    public QXActorAnimEvent? actorAnim;

    private ActorObject? _friend;

    /// <summary>None on a screen's stage.</summary>
    private Commander? _commander;
    private QXActor? _actor;
    private Animator? _animator;
    private Vector3 _offset, _followPos, _followVelocity;
    private float _height, _radius;
    private eObjectLayer _layer;

    private GuardianState _state, _next;
    private float _elapsed;
    private bool _relaxes;

    /// <summary>False until the frame after it was set up, when its model has found its place.</summary>
    private bool _isEnabled;

    /// <summary>Whom it follows; none on a screen's stage.</summary>
    public ActorObject? Friend => _friend.Live();

    public QXActor? Actor => _actor.Live();

    public QXActorAnimEvent? ActorAnim => actorAnim.Live();

    public int GuardianID { get; private set; }

    /// <summary>Where it floats behind the shoulder, as its friend sees it.</summary>
    public Vector3 Place => _offset;

    /// <summary>Where it floats for a while instead of behind the shoulder, as its friend sees it.</summary>
    public Vector3? Elsewhere { get; set; }

    /// <summary>On a stage it makes an entrance, and passes the time.</summary>
    private bool IsOnStage => _layer == eObjectLayer.UIModel;

    /// <param name="_offset">Where it floats, as its friend sees it.</param>
    public void Init(ActorObject? _owner, int _id, int _level, byte[]? _enchantLevels, float _height, float _radius, Vector3 _offset, eObjectLayer _layer)
    {
        (_friend, GuardianID, this._layer) = (_owner, _id, _layer);
        _commander = _owner.Live()?.GetComponentInParent<Commander>();
        (this._height, this._radius, this._offset) = (_height, _radius, _offset);
        _actor = GetComponentInChildren<QXActor>();
        actorAnim = GetComponentInChildren<QXActorAnimEvent>();
        _animator = GetComponentInChildren<Animator>();
        FindParts();
        Owner.SetLayerRecursively((int)_layer);
        EnableRenderCuller = !IsOnStage;
        SetVisible(true);
        UpdateInfo(_level, _enchantLevels);
        _followPos = FollowPoint();
        (_followVelocity, _isEnabled) = (Vector3.Zero, false);
        (_state, _next) = (GuardianState.None, _owner && IsOnStage ? GuardianState.Appear : GuardianState.Idle);
    }

    /// <summary>Does this next.</summary>
    public void SetState(GuardianState _state) => _next = _state;

    /// <summary>Lets the guardian go.</summary>
    /// <param name="disappear">It says goodbye first.</param>
    public void Release(bool disappear)
    {
        if (disappear)
        {
            SetState(GuardianState.Disappear);
            return;
        }
        if (IsOnStage) Shine(false);
        (_state, _next, _isEnabled) = (GuardianState.None, GuardianState.None, false);
        (_friend, _commander, GuardianID, Elsewhere) = (null, null, 0, null);
        ActorAnim?.InterruptAnimState();
        if (Global.Instance.Live() is not { Owner.Active: true }) return;
        TakeOffDecorations();
        Fade(1);
        GetComponent<RecycleObject>().Live()?.Destroy(isImmediately: true);
    }

    protected override void OnFrame()
    {
        if (IsOnStage) Shine(true);
        if (_isEnabled && EnableRenderCuller) FollowCamera();
    }

    /// <summary>After everybody has moved.</summary>
    protected override void OnLateFrame()
    {
        if (_state == GuardianState.None && _next == GuardianState.None) return;
        if (!_isEnabled)
        {
            _isEnabled = true;
            return;
        }
        if (_friend) _followPos = FollowPoint();
        _elapsed += Clock.Delta;
        if (_state == GuardianState.None || IsOver()) Begin(_next);
    }

    private void Begin(GuardianState state)
    {
        (_state, _elapsed, _relaxes) = (state, 0, false);
        switch (state)
        {
            case GuardianState.Appear:
                Transform.SetPositionAndRotation(_followPos, _friend ? _friend.TF.WorldRotation : Transform.WorldRotation);
                Show(CharacterAnimatorHash.Appear);
                break;
            case GuardianState.Disappear: Show(CharacterAnimatorHash.Disppear); break;
            case GuardianState.Skill: Show(CharacterAnimatorHash.Skill); break;
            case GuardianState.LevelUp: Show(CharacterAnimatorHash.LevelUp); break;
            case GuardianState.Failed: Show(CharacterAnimatorHash.Lose); break;
            case GuardianState.Idle or GuardianState.Follow: _animator.Live()?.SetBool(CharacterAnimatorHash.Run, state == GuardianState.Follow); break;
        }
    }

    /// <summary>Goes on with what it does; true once that is over.</summary>
    private bool IsOver()
    {
        switch (_state)
        {
            case GuardianState.Appear:
                Transform.Position = Damp.To(Transform.Position, _followPos, ref _followVelocity, FollowSmooth, Clock.Delta);
                return IsPast(EntranceTime);
            case GuardianState.Disappear:
                if (_elapsed >= EntranceTime) Release(false);
                return false;
            case GuardianState.Idle: return Idle();
            case GuardianState.Follow: return Follow();
            case GuardianState.Skill: return IsPast(SkillTime);
            default: return IsPast(EntranceTime);
        }
    }

    private bool IsPast(float seconds)
    {
        if (_elapsed < seconds) return false;
        // Who has asked for something else meanwhile gets it.
        if (_next == _state) _next = GuardianState.Idle;
        return true;
    }

    private bool Idle()
    {
        if (_friend && Vector3.Distance(_followPos, Transform.Position) > FollowDistance) _next = GuardianState.Follow;
        else if (_friend && !_relaxes && Vectors.Angle(Transform.Forward, _friend.TF.Forward) > FacesAway)
            Transform.WorldRotation = Rotation.Towards(Transform.WorldRotation, _friend.TF.WorldRotation, TurnSpeed * Clock.Delta);
        if (_next != GuardianState.Idle) return true;
        if (_elapsed < IdleTime) return false;
        if (_relaxes) return _elapsed >= IdleTime + RelaxTime;
        if (!IsOnStage || Random.Shared.Next(3) != 0) return true;
        _relaxes = true;
        _animator.Live()?.SetInt(CharacterAnimatorHash.PeaceIdleIndex, Random.Shared.Next(2));
        Show(CharacterAnimatorHash.PeaceIdleEvent);
        return false;
    }

    /// <summary>Catches up, and keeps out of the body that it passes.</summary>
    private bool Follow()
    {
        if (_friend == null || _next != GuardianState.Follow) return End();
        var target = _friend.TF.Position + Vector3.UnitY * _height;
        var way = target - Transform.Position;
        var direction = way.Unit();
        var rotation = direction == Vector3.Zero ? Transform.WorldRotation : Rotation.Look(direction);
        var from = way.Length() > _radius ? Transform.Position : target - direction * _radius;
        Transform.SetPositionAndRotation(Damp.To(from, _followPos, ref _followVelocity, FollowSmooth, Clock.Delta), rotation);
        return Vector3.Distance(Transform.Position, _followPos) < Arrived && End();

        bool End()
        {
            if (_next == GuardianState.Follow) _next = GuardianState.Idle;
            return true;
        }
    }

    private Vector3 FollowPoint() => _friend ? _friend.TF.Position + Vector3.Transform(Elsewhere ?? _offset, _friend.TF.WorldRotation) : Transform.Position;

    private void Show(int trigger) => _animator.Live()?.SetTrigger(trigger);
}
