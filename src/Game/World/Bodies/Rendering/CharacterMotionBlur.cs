/*
 * Shows a renderer's mesh a second time, on this component's own object, and lets it fade. The two
 * SetBlurInfo overloads that take a renderer note the duration and who owns the mesh, then the
 * third sets up mesh and material. From then on OnFrame ages the image through UpdateMotionBlur,
 * which destroys the object when its time is up, and OnDestroyed cleans up after it.
 */
namespace Game;

/// <summary>A body's shape at one moment, which stays behind as light and fades.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class CharacterMotionBlur : Component
{
    private const string Shader = "Hidden/BlurAlphaBlendWithFX";
    private static readonly PropertyId s_color = "_FresnelColor", s_intensity = "_FresnelIntensity", s_saturate = "_Saturate", s_opacity = "_Opacity";

    /// <summary>Seconds until it is gone; 0 lets it stay.</summary>
    public float m_duration = 1.5f;

    private float m_currentTime;
    private MeshRenderer? m_meshRenderer;

    /// <summary>The mesh belongs to somebody else.</summary>
    private bool m_hasSharedMesh;

    public void SetBlurInfo(SkinnedMeshRenderer? renderer, Color fresnelColor, float duration)
    {
        if (renderer == null) return;
        (m_duration, m_hasSharedMesh) = (duration, false);
        var frame = new Mesh { Name = $"{renderer.Name}_BakedFrame" };
        // Baking freezes the present pose in a mesh of its own, so OnDestroyed has to destroy it.
        renderer.Bake(frame);
        SetBlurInfo(renderer.Owner.Layer, frame, renderer.SharedMaterial, fresnelColor);
    }

    public void SetBlurInfo(MeshRenderer? renderer, Color fresnelColor, float duration)
    {
        if (renderer == null) return;
        (m_duration, m_hasSharedMesh) = (duration, true);
        // The mesh is used as it is, not baked, so the flag set above must keep OnDestroyed from
        // destroying it.
        if (renderer.Mesh.Live() is { } mesh) SetBlurInfo(renderer.Owner.Layer, mesh, renderer.SharedMaterial, fresnelColor);
    }

    /// <summary>
    /// Called directly, this leaves duration and mesh ownership as they are: by default 1.5
    /// seconds, and the mesh is destroyed along with the component.
    /// </summary>
    public void SetBlurInfo(int layerIDX, Mesh frameMesh, Material? material, Color fresnelColor)
    {
        Owner.Layer = layerIDX;
        m_meshRenderer = Owner.EnsureComponent<MeshRenderer>();
        m_meshRenderer.Mesh = frameMesh;
        (m_meshRenderer.CastsShadows, m_meshRenderer.ReceivesShadows) = (false, false);
        if (material == null) return;
        // A new material takes the fading values, so the one that the source renderer uses keeps
        // its own.
        var light = new Material(material) { Shader = Shader, Queue = Material.TransparentQueue };
        light.Set(s_color, fresnelColor);
        light.Set(s_intensity, 20);
        light.Set(s_saturate, 0);
        light.Set(s_opacity, 1);
        m_meshRenderer.Material = light;
    }

    public void UpdateMotionBlur(float delta)
    {
        if (m_duration == 0 || m_meshRenderer.Live()?.Material.Live() is not { } material) return;
        m_currentTime += delta;
        if (m_currentTime < m_duration)
        {
            // With a duration of 1.5, 0.6 seconds give a saturate of 0.4 and an opacity of 0.6.
            material.Set(s_saturate, m_currentTime / m_duration);
            material.Set(s_opacity, 1 - m_currentTime / m_duration);
            return;
        }
        // Zero makes any further call return at once.
        m_duration = 0;
        if (Host.GameRuns) EngineObject.Destroy(Owner);
        else EngineObject.DestroyNow(Owner);
    }

    protected override void OnFrame() => UpdateMotionBlur(Clock.Delta);

    protected override void OnDestroyed()
    {
        // The renderer counts as gone already, yet it has what was made for it still.
        if (!Host.GameRuns || ReferenceEquals(m_meshRenderer, null)) return;
        EngineObject.Destroy(m_meshRenderer.Material);
        if (!m_hasSharedMesh) EngineObject.Destroy(m_meshRenderer.Mesh);
    }
}
