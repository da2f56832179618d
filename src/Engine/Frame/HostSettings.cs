using Engine.Backend;
using Engine.Backend.Null;

namespace Engine;

/// <summary>Where a host finds its content and keeps its data, and what it draws, sounds and reads input with.</summary>
public sealed record HostSettings
{
    public string ContentFolder { get; init; } = "";

    public string DataFolder { get; init; } = "";

    /// <summary>As servers know the program: its version, the number of its build, and its identifier.</summary>
    public string AppVersion { get; init; } = "1.0";

    public int AppBuild { get; init; } = 1;

    public string AppId { get; init; } = "lanternreach";

    /// <summary>True for programs that only build or check objects.</summary>
    public bool IsTool { get; init; }

    public IWindow Window { get; init; } = new NullWindow();

    public IGraphics Graphics { get; init; } = new NullGraphics();
}
