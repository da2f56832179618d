using Engine.Backend;
using Engine.Backend.Null;

namespace Engine;

/// <summary>Where a host finds its content and keeps its data, and what it draws, sounds and reads input with.</summary>
public sealed record HostSettings
{
    public string ContentFolder { get; init; } = "";

    public string DataFolder { get; init; } = "";

    /// <summary>True for programs that only build or check objects.</summary>
    public bool IsTool { get; init; }

    public IWindow Window { get; init; } = new NullWindow();

    public IGraphics Graphics { get; init; } = new NullGraphics();
}
