using System.Numerics;
using Engine.Backend;
using Maths;

namespace Engine;

/// <summary>What cameras show behind everything.</summary>
public static class Sky
{
    /// <summary>The sun's glow cannot be told from the haze where its direction and that of the view have no more in common.</summary>
    private const float LeastGlow = 0.8f;

    private static readonly Material s_plain = new("Sky");
    private static readonly PropertyId s_haze = "_fogColor_lowSpec", s_darkness = "_FinalColorDarkeness";

    /// <summary>The scene's sky; null stands for a clear day.</summary>
    public static Material? Material { get; set; }

    internal static Material Drawn => Material.Live() ?? s_plain;

    /// <summary>What lies below the horizon.</summary>
    internal static Color Haze
    {
        get
        {
            var color = Shown(s_haze) * (1 - Shown(s_darkness).X);
            return new Color(color.X, color.Y, color.Z, 1);
        }
    }

    /// <summary>Whether a camera that looks down shows nothing but haze where nothing stands.</summary>
    /// <param name="reach">How far it sees to the right and up, one metre away.</param>
    internal static bool IsOnlyHaze(Transform camera, Vector2 reach, List<LightValue> lights)
    {
        var forward = camera.Forward;
        if (forward.Y + MathF.Abs(camera.Right.Y) * reach.X + MathF.Abs(camera.Up.Y) * reach.Y >= 0) return false;
        if (lights.Count == 0 || lights[0].Kind != LightKind.Directional) return true;
        var sun = lights[0].Place;
        var aside = MathF.Acos(Math.Clamp(Vector3.Dot(forward, sun), -1, 1)) - MathF.Atan(reach.Length());
        return MathF.Min(MathF.Cos(MathF.Max(aside, 0)), MathF.Sqrt(1 - sun.Y * sun.Y)) < LeastGlow;
    }

    private static Vector4 Shown(PropertyId id)
    {
        if (Drawn.Properties.TryGet(id, out var own)) return own.Value;
        return ShaderGlobals.Properties.TryGet(id, out var common) ? common.Value : Drawn.GetVector(id);
    }
}
