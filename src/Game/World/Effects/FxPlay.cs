using System.Numerics;

namespace Game;

/// <summary>Plays one effect as its own child, as often as it is asked.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class FxPlay : Component
{
    public SceneObject? fxTemplate;

    /// <summary>Seconds of real time before it is seen.</summary>
    public float delay;

    /// <summary>Plays whenever this component is enabled.</summary>
    public bool enableOnPlayFx;
    public bool useCustomScale;
    public float fxScale = 1;

    private SceneObject? objfx;

    /// <summary>When a delayed play is due; 0 when none is.</summary>
    private double time;

    public SceneObject? ObjFx => objfx.Live();

    public bool IsPlaying => ObjFx is { ActiveSelf: true };

    /// <summary>A new call begins a pending delay anew.</summary>
    public void Play()
    {
        if (!enableOnPlayFx && !Enabled) Enabled = true;
        time = delay > 0 ? Clock.UnscaledTime + delay : 0;
        if (delay <= 0) PlayImpl();
    }

    public void PlayImpl()
    {
        if (ObjFx is null) MakeInstance();
        if (ObjFx is { } effect) Utility.ResetActiveSelf(effect, true);
    }

    protected override void OnEnabled()
    {
        if (enableOnPlayFx) Play();
    }

    protected override void OnFrame()
    {
        if (delay <= 0 || time <= 0 || time > Clock.UnscaledTime) return;
        PlayImpl();
        time = 0;
    }

    protected override void OnDisabled() => ObjFx?.SetActive(false);

    protected override void OnDestroyed()
    {
        ObjFx?.GetComponent<RecycleObject>()?.Destroy(true);
        objfx = null;
    }

    private void MakeInstance()
    {
        if (fxTemplate == null) return;
        if (Global.Instance && fxTemplate.GetComponent<RecycleObject>())
        {
            var pooled = Global.RecycleManager.GetInstance(fxTemplate, Transform, activate: true);
            objfx = pooled.Live()?.Owner;
            if (pooled)
            {
                pooled.OnDestroyCallback -= Forget;
                pooled.OnDestroyCallback += Forget;
            }
        }
        else objfx = fxTemplate.Copy(Transform);
        if (ObjFx is not { } effect) return;
        effect.Transform.LocalPosition = Vector3.Zero;
        effect.Transform.LocalScale = useCustomScale ? new Vector3(fxScale) : fxTemplate.Transform.LocalScale;
    }

    private void Forget(RecycleObject gone)
    {
        if (ReferenceEquals(gone.Owner, objfx)) objfx = null;
        gone.OnDestroyCallback -= Forget;
    }
}
