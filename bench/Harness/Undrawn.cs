using Engine;
using Gallery;

namespace Bench;

/// <summary>The game's content without the drawing driver. All that a window would do before it draws is done all the same.</summary>
internal static class Undrawn
{
    public static Host Open() => new(new HostSettings { ContentFolder = Options.Content });
}
