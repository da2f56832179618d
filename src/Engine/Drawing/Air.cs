using System.Numerics;

namespace Engine;

/// <summary>What lies between things and the eye, as the shaders work it out.</summary>
internal static class Air
{
    private static readonly PropertyId s_start = "_fotDistTweak_lowSpec", s_darkness = "_FinalColorDarkeness";
    private static readonly Material s_usual = new("Lit");

    /// <summary>So far away nothing is changed by it yet.</summary>
    public static float ClearUpTo => Value(s_darkness) == 0 ? Value(s_start) : 0;

    private static float Value(PropertyId id) => ShaderGlobals.Properties.TryGet(id, out var set) ? set.Value.X : s_usual.GetFloat(id);
}
