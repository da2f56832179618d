using System.Numerics;

namespace Game;

/// <summary>
/// The root of an effect: plays all its parts together, shows as much of them as the player's options allow, and gives the effect back
/// once it is over.
/// </summary>
public sealed partial class FxRoot : Component
{
    /// <summary>Plays whenever the object is switched on.</summary>
    public bool playOnAwake = true;

    /// <summary>Never ends by itself.</summary>
    public bool isInfiniteLoop;

    /// <summary>Seconds that a play lasts; 0 lasts as long as the longest part.</summary>
    public float forceEndLife;

    public bool standStraight;

    /// <summary>Takes over the size of what it is put on.</summary>
    public bool useEffectLocalScale;

    /// <summary>Lets the particles die out before the pool takes the effect back.</summary>
    public bool smoothDestroy;

    /// <summary>Moves with what it is put on, but does not turn with it.</summary>
    public bool ignoreParentRotation;

    /// <summary>Seconds that the present play lasts.</summary>
    public float _lifeTime;

    private float _age;
    private SceneObject? fxCaster;
    private QXEventTrigger? _onChangeOption;

    public float GetLifeTime() => _lifeTime;

    /// <summary>Tells the effect's parts who made it.</summary>
    public void SetFxCaster(SceneObject? goCaster)
    {
        EnsureComponentList();
        foreach (var pass in _addPassEffects!) pass.Init(goCaster);
        fxCaster = goCaster;
    }

    /// <summary>Gives the present play its whole time again.</summary>
    public void ResetAge() => _age = 0;

    /// <summary>Ends the present play with the next frame.</summary>
    public void StopUpdate() => _age = _lifeTime;

    public void Play()
    {
        ApplyLOD(Level.Instance.Live() is { } level ? level.GetParticleLOD(fxCaster.Live()?.GetComponentInParent<Commander>()) : 0);
        StartPieces();
    }

    public void Stop() => StopPieces();

    public void StandStraight()
    {
        if (Transform.Up.Near(Vector3.UnitY)) return;
        var ahead = Transform.Forward with { Y = 0 };
        if (ahead.LengthSquared() > 0.001f) Transform.WorldRotation = Rotation.Look(ahead);
    }

    protected override void OnCreated()
    {
        RecoveryLOD();
        Stop();
    }

    protected override void OnEnabled()
    {
        _age = 0;
        _lifeTime = forceEndLife > 0 ? forceEndLife : CalcDuration();
        if (playOnAwake) Play();
        else Stop();
        Listen(true);
    }

    protected override void OnLateFrame()
    {
        if (!isInfiniteLoop && _lifeTime > 0)
        {
            _age += Clock.Delta;
            if (_lifeTime < _age)
            {
                End();
                return;
            }
        }
        if (standStraight) StandStraight();
        if (ignoreParentRotation && Transform.Parent) Transform.WorldRotation = Quaternion.Identity;
    }

    protected override void OnDisabled()
    {
        Stop();
        Listen(false);
    }

    private void End()
    {
        if (GetComponent<RecycleObject>() is { } pooled) pooled.Destroy(false);
        else Owner.SetActive(false);
    }

    private void Listen(bool on)
    {
        if (Global.Instance) Global.EventTriggerManager?.Hear(on, QXEventTriggerType.ChangeEnvironmentOption, _onChangeOption ??= OnChangeOption);
    }

    private void OnChangeOption(object[] args) => ApplyLOD(Global.Instance.Live() is { } root ? Effect_LOD_Max - root.ParticleLOD : 0);
}
