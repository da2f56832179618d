using System.Numerics;
using Game;

namespace DynamicWeatherSystem;

/// <summary>
/// Shows one kind of weather around the camera, with its sound and its lightning, and leads from one to the next. Which one it is decides
/// <see cref="UpdateEnvironment"/>, which also carries over what the weather makes of light and air.
/// </summary>
public sealed partial class DynamicWeather : Component
{
    private const string Splashes = "DynamicWeatherRainDrop";
    private const float LevelOfTheSecond = 5;

    /// <summary>What lies on the ground would vanish in it.</summary>
    private const float AboveGround = 0.05f;

    /// <summary>Stands for: follow the camera.</summary>
    private static readonly Vector3 s_camera = new(float.MaxValue);

    /// <summary>One kind of weather in this scene.</summary>
    [Authored]
    public sealed partial class ParticleInfo
    {
        public WeatherParamsType type;
        public Particles? particle;

        /// <summary>What comes along with it; everything below it when none is named.</summary>
        public List<Particles> childParticles = [];
        public AudioClip? audioClip;
        public Renderer? renderer;

        internal Routine? audioPlayerRoutine;
        internal AudioSource? Sound;
    }

    [Authored] private int m_particleMaxCount = 5000;
    [Authored] private Vector3 m_particleCenter = new(0, 25, 0);
    [Authored] private Vector3 m_particleBox = new(20, 1, 20);
    public ParticleInfo[] m_particles = [];
    public AudioClip? m_thunderAudioClip;

    /// <summary>The weather moves on in leaps, not with every step of the camera.</summary>
    [Authored] private bool m_isEnableSphereCollider = true;

    private readonly DyanmicWeatherParam m_dyanmicWeatherParameterBlender = new();
    private ParticleInfo? m_currentParticle;

    /// <summary>Fades out; the current one when nothing does.</summary>
    private ParticleInfo? m_prevParticle;
    private Particles? m_rainDropParticle;
    private BoxCollider? m_collider;
    private Vector3 m_targetPosition = s_camera;
    private float m_rainDropHeight;

    /// <summary>What holds for light and air now.</summary>
    public DyanmicWeatherParamInfo m_paramInfo = new();

    public BoxCollider Collider => m_collider.Live() ?? (m_collider = GetComponent<BoxCollider>().Live() ?? Owner.AddComponent<BoxCollider>());

    /// <summary>How many drops a weather has at its height.</summary>
    public int ParticleMaxCount
    {
        get => m_particleMaxCount;
        set => m_particleMaxCount = value;
    }

    public Vector3 ParticleCenter
    {
        get => m_particleCenter;
        set => m_particleCenter = value;
    }

    public Vector3 ParticleBox
    {
        get => m_particleBox;
        set => m_particleBox = value;
    }

    /// <summary>How far the camera gets before the weather follows.</summary>
    private float Reach => MathF.Max(m_particleBox.X, m_particleBox.Z) * 0.25f;

    public static Light? GetCurrentDirectionalLight() => Light.Sun;

    /// <summary>Where the weather is, and how high the ground lies there.</summary>
    public void SetPositionInfo(Vector3 targetPosition, float rainDropHeight) => (m_targetPosition, m_rainDropHeight) = (targetPosition, rainDropHeight);

    public void SetWeatherParamWithType(WeatherParamsType type, float duration) =>
        SetWeatherParam(type, UtilDyanmicWeatherParamInfo.MakeDyanmicWeatherParamInfo(type), duration);

    /// <summary>Changes the weather within some seconds, or at once.</summary>
    public void SetWeatherParam(WeatherParamsType type, DyanmicWeatherParamInfo dest, float duration)
    {
        if (m_particles.Length == 0 || type > WeatherParamsType.Firefly) return;
        if (IsBlending() && m_prevParticle != m_currentParticle) End(m_prevParticle);
        m_prevParticle = m_currentParticle;
        m_currentParticle = FindParticle(type);
        Begin(m_currentParticle);
        if (duration != 0)
        {
            m_dyanmicWeatherParameterBlender.SetDyanmicWeatherBlend(m_paramInfo, dest, duration);
            if (duration > 0) ShowShares(0);
        }
        else
        {
            EndPrevious();
            m_paramInfo.SetParamInfo(dest);
        }
        BeginThunder(dest.m_thunderTime);
    }

    public bool IsBlending() => m_dyanmicWeatherParameterBlender.IsBlending();

    public float GetWeatherBlenderPercent() => m_dyanmicWeatherParameterBlender.GetPercent();

    public ParticleInfo? FindParticle(WeatherParamsType type) => type == WeatherParamsType.None ? null : Array.Find(m_particles, entry => entry.type == type);

    public bool IsWeatherEffect(WeatherParamsType type) => m_currentParticle is not null && type == (m_prevParticle ?? m_currentParticle).type;

    public bool IsWeatherNotEffect() => m_currentParticle is null
        || m_currentParticle.type == WeatherParamsType.None && (m_prevParticle ?? m_currentParticle).type == WeatherParamsType.None;

    public void Initialize()
    {
        (Collider.Size, Collider.Center, Collider.IsTrigger) = (m_particleBox, m_particleCenter, true);
        for (var i = 0; i < m_particles.Length; i++)
        {
            var entry = m_particles[i];
            if (entry.particle.Live() is not { } particle) continue;
            particle.Transform.LocalPosition = new Vector3(0, i == 1 ? LevelOfTheSecond : 0, 0);
            if (entry.childParticles.Count == 0) particle.Owner.GetComponentsInChildren(entry.childParticles, includeInactive: true);
            if (!entry.renderer) entry.renderer = particle;
            SetCount(entry, entry == m_currentParticle ? Most : 0);
            particle.Owner.SetActive(entry == m_currentParticle);
        }
        m_rainDropParticle = FindParticle(WeatherParamsType.Rain)?.childParticles.Find(static child => child && child.Owner.Tag == Splashes);
    }

    protected override void OnEnabled() => Initialize();

    protected override void OnFrame()
    {
        FindScreenEffects();
        Follow();
        UpdateWeather(Clock.Delta);
        UpdateThunder(Clock.Delta);
    }

    protected override void OnDisabled() => EndFlash();

    private void Follow()
    {
        var target = m_targetPosition;
        if (target == s_camera)
        {
            if (Camera.Main is not { } camera) return;
            target = camera.Transform.Position;
        }
        var away = (target - Transform.Position) with { Y = 0 };
        if (!m_isEnableSphereCollider || away.Length() >= Reach)
        {
            Transform.Position = target + new Vector3(0, Reach, 0);
            PutOnGround(m_rainDropParticle);
        }
        if (m_currentParticle is { type: WeatherParamsType.Firefly }) PutOnGround(m_currentParticle.particle);
        if (m_prevParticle is { type: WeatherParamsType.Firefly }) PutOnGround(m_prevParticle.particle);
    }

    private void PutOnGround(Particles? particles)
    {
        if (particles) particles.Transform.Position = Transform.Position with { Y = m_rainDropHeight + AboveGround };
    }

    private void UpdateWeather(float delta)
    {
        m_dyanmicWeatherParameterBlender.Update(delta);
        if (!IsBlending())
        {
            if (m_prevParticle != m_currentParticle) EndPrevious();
            // The player may turn the effects up while it rains.
            else if (m_currentParticle?.Sound.Live() is { } sound) sound.Volume = Volume;
            return;
        }
        m_paramInfo = m_dyanmicWeatherParameterBlender.BlendingValue;
        ShowShares(GetWeatherBlenderPercent());
    }

    private void EndPrevious()
    {
        if (m_prevParticle != m_currentParticle) End(m_prevParticle);
        m_prevParticle = m_currentParticle;
        if (m_currentParticle is not null) Show(m_currentParticle, 1);
    }
}
