using System.Numerics;

namespace Game;

public sealed partial class QXPathFinder
{
    /// <summary>A gate from one zone to another.</summary>
    private sealed record WarpNode(int ZoneId, Vector3 Position, int WarpZoneId, Vector3 Arrival)
    {
        /// <summary>The gate through which the search came.</summary>
        public WarpNode? Previous { get; set; }
    }
}
