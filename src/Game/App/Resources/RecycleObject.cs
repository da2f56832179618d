using System.Collections;

namespace Game;

/// <summary>
/// Makes an object reusable: it counts the present use's age, and goes back to its pool when its time is over or its owner says so.
/// </summary>
public sealed partial class RecycleObject : Component
{
    /// <summary>Seconds that each use lasts; 0 leaves the end to the owner.</summary>
    public float lifeTime;

    /// <summary>Stays beyond its time as long as it can be seen.</summary>
    public bool isAvoidingToRemoveWhenVisible;

    /// <summary>How many objects the pool begins with.</summary>
    public int FirstAllocationCount = 1;

    /// <summary>How many an empty pool makes at once.</summary>
    public int AllocationGranularity = 1;

    public RecycleObjectType _type;

    private Renderer? _selfRenderer;
    private FxRoot? _fxRoot;
    private AudioSource? _audioSource;

    /// <summary>Waits for the effect to die out.</summary>
    private Routine? _fadeOut;

    /// <summary>Called when the object is handed out again.</summary>
    public Action? OnInitializeCallback { get; set; }

    /// <summary>Called when the object goes back; owners add theirs.</summary>
    public Action<RecycleObject>? OnDestroyCallback { get; set; }

    /// <summary>Above 0, the seconds of the present use alone.</summary>
    public float OneTimeLifeTime { get; set; } = -1;

    public float Age { get; private set; }

    /// <summary>Handed out and not yet returned.</summary>
    public bool IsUsing { get; private set; }

    /// <summary>Grows with every use, so that who remembers the object can tell whether it still is in the same one.</summary>
    public int UseCount { get; private set; }

    /// <summary>While true, the object does not age.</summary>
    public bool IsPauseState { get; set; }

    public RecycleObjectPool? ParentRecycleObjectPool { get; internal set; }

    /// <summary>Kept for the effects, which follow a place on a character.</summary>
    public Transform? EffectTargetAnchor { get; set; }

    public SceneObject GO => Owner;

    public Transform TF => Transform;

    private bool IsFadingOut => _fadeOut is { Done: false };

    /// <summary>Gives the object back, after its effect has died out unless it must be now. Without a pool it is destroyed.</summary>
    public void Destroy(bool isImmediately)
    {
        if (!this || Global.applicationIsQuitting || !Global.Instance) return;
        if (ParentRecycleObjectPool is not null && !IsUsing) return;
        var diesOut = !isImmediately && !Global.DestroyRecycleObjectImmediately && !IsFadingOut && _fxRoot.Live() is { smoothDestroy: true };
        if (diesOut) _fadeOut = Global.StartRoutine(ReturnAfterEffect());
        else Return();
    }

    /// <summary>Adds seconds to the age; what is over ends at once.</summary>
    public void AddAge(float age)
    {
        Age += age;
        GrowOlder();
    }

    internal void BeginUse()
    {
        IsUsing = true;
        UseCount++;
    }

    protected override void OnCreated()
    {
        _selfRenderer = GetComponent<Renderer>();
        _fxRoot = GetComponent<FxRoot>();
        _audioSource = GetComponent<AudioSource>();
        // Known from the first moment on: whoever lets a sound go on and on gives it back its own length afterwards.
        if (_type == RecycleObjectType.SoundInstance && _audioSource && !_audioSource.Loop && _audioSource.Clip) lifeTime = _audioSource.Clip.Length;
    }

    /// <summary>Whoever switches the object on again while its effect dies out goes on using it.</summary>
    protected override void OnEnabled() => _fadeOut?.Stop();

    protected override void OnStarted()
    {
        Age = 0;
        if (_type == RecycleObjectType.None) Log.Error($"{Name}: the type of the recycled object is None.");
        if (_type == RecycleObjectType.FxAsset && _fxRoot.Live() is { isInfiniteLoop: false } effect) lifeTime = effect._lifeTime;
    }

    protected override void OnFrame() => GrowOlder();

    protected override void OnDestroyed()
    {
        _fadeOut?.Stop();
        if (!IsUsing) ParentRecycleObjectPool?.Forget(this);
    }

    private void GrowOlder()
    {
        if (IsPauseState && !Global.DestroyRecycleObjectImmediately) return;
        var lifeInForce = OneTimeLifeTime > 0 ? OneTimeLifeTime : lifeTime;
        if (lifeInForce <= 0) return;
        Age += Clock.Delta;
        if (Age <= lifeInForce || IsFadingOut && !Global.DestroyRecycleObjectImmediately) return;
        if (isAvoidingToRemoveWhenVisible && _selfRenderer && _selfRenderer.Visible) return;
        Destroy(false);
    }

    private IEnumerator ReturnAfterEffect()
    {
        _fxRoot!.StopParticleSystem(false);
        while (_fxRoot.Live() is { } effect && !effect.IsAllParticleSystemCleared()) yield return null;
        Return();
    }

    private void Return()
    {
        _fadeOut?.Stop();
        if (!this) return;
        OnDestroyCallback?.Invoke(this);
        if (ParentRecycleObjectPool is not { HasRoom: true } pool)
        {
            EngineObject.DestroyNow(Owner);
            return;
        }
        IsUsing = false;
        Age = 0;
        OneTimeLifeTime = -1;
        IsPauseState = false;
        Owner.SetActive(false);
        Transform.SetParent(pool.recycleObjectDepository.Transform, keepWorld: false);
        pool.recycleObjects.Enqueue(this);
    }
}
