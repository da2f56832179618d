using System.Collections;
using System.Numerics;

namespace Game;

// Effects of the body as a whole: a flash of light around it, and darkness everywhere else.
public partial class CharacterRenderPart
{
    /// <summary>Friend, Enemy, Ground and the three layers of what is culled by distance.</summary>
    private const int LitLayers = 0x70080300;

    private static readonly PropertyId s_darkness = "_FinalColorDarkeness";

    private Light? lightEffect;
    private Routine? lightEffectCoroutine;
    private Routine? darkEffectCoroutine;
    private bool _isDarkening;

    /// <summary>True when the game's camera sees the place and at least one part of the body.</summary>
    public bool IsVisibleFromMainCamera()
    {
        if (_materialEffectors.Count == 0) return false;
        if (Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.CameraMan.Live()?.Camera.Live() is not { ActiveAndEnabled: true, Layers: not 0 } camera) return false;
        var seen = camera.WorldToScreen(Transform.Position);
        if (!IsOnScreen(camera, seen)) return false;
        var farthest = camera.LayerDistances[Owner.Layer];
        if (farthest > 0 && seen.Z > farthest) return false;
        foreach (var effector in _materialEffectors)
            if (effector && effector.Renderer && (camera.Layers >> effector.Owner.Layer & 1) != 0) return true;
        return false;
    }

    /// <param name="pos">Where the light shines from, along the body's own axes.</param>
    public void StartLightEffect(float onDuration, float keepDuration, float offDuration, float range, Color color, float intensity, Vector3 pos)
    {
        lightEffectCoroutine?.Stop();
        lightEffect = lightEffect.Live() ?? new SceneObject("_LightEffect_").AddComponent<Light>();
        (lightEffect.Kind, lightEffect.Layers, lightEffect.Color, lightEffect.Range) = (LightKind.Point, LitLayers, color, range);
        lightEffectCoroutine = StartRoutine(Pulse(onDuration, keepDuration, offDuration, Shine, HideLight));

        void Shine(float strength)
        {
            lightEffect.Intensity = strength * intensity;
            lightEffect.Transform.Position = Transform.Position + Vector3.Transform(pos, Transform.WorldRotation);
            lightEffect.Owner.SetActive(IsVisibleFromMainCamera());
        }
    }

    /// <summary>Darkens the whole picture as long as the body can be seen in it.</summary>
    public void StartDarkEffect(float onDuration, float keepDuration, float offDuration, float value)
    {
        if (!IsVisibleFromMainCamera()) return;
        darkEffectCoroutine?.Stop();
        _isDarkening = true;
        darkEffectCoroutine = StartRoutine(Pulse(onDuration, keepDuration, offDuration, Darken, EndDarkness));

        void Darken(float strength) => ShaderGlobals.Set(s_darkness, IsVisibleFromMainCamera() ? strength * value : 0);
    }

    /// <summary>What is switched off amid an effect must not leave it behind.</summary>
    protected override void OnDisabled()
    {
        HideLight();
        EndDarkness();
    }

    protected override void OnDestroyed()
    {
        if (lightEffect) EngineObject.Destroy(lightEffect.Owner);
    }

    private protected static bool IsOnScreen(Camera camera, Vector3 seen) =>
        seen.Z >= 0 && seen.X >= 0 && seen.X <= camera.PixelWidth && seen.Y >= 0 && seen.Y <= camera.PixelHeight;

    /// <summary>Swells from 0 to 1 in a quarter wave, stays, and ebbs away in another.</summary>
    private static IEnumerator Pulse(float onDuration, float keepDuration, float offDuration, Action<float> show, Action end)
    {
        show(0);
        for (var elapsed = 0f; elapsed < onDuration;)
        {
            yield return null;
            elapsed += Clock.Delta;
            show(MathF.Sin(MathF.Min(elapsed / onDuration, 1) * MathF.PI / 2));
        }
        show(1);
        for (var elapsed = 0f; elapsed < keepDuration;)
        {
            yield return null;
            elapsed += Clock.Delta;
            show(1);
        }
        for (var elapsed = 0f; elapsed < offDuration;)
        {
            yield return null;
            elapsed += Clock.Delta;
            show(MathF.Cos(MathF.Min(elapsed / offDuration, 1) * MathF.PI / 2));
        }
        end();
    }

    private void HideLight() => lightEffect.Live()?.Owner.SetActive(false);

    private void EndDarkness()
    {
        if (!_isDarkening) return;
        _isDarkening = false;
        ShaderGlobals.Set(s_darkness, 0f);
    }
}
