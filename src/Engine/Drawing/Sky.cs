namespace Engine;

/// <summary>What cameras show behind everything.</summary>
public static class Sky
{
    private static readonly Material s_plain = new("Sky");

    /// <summary>The scene's sky; null stands for a clear day.</summary>
    public static Material? Material { get; set; }

    internal static Material Drawn => Material.Live() ?? s_plain;
}
