namespace dijkstras;

/// <summary>A node of the ways that levels mark out.</summary>
public partial class Node : Component
{
    /// <summary>The zone in which the node is.</summary>
    public int zoneID;

    /// <summary>The zone behind the gate at this node, or −1.</summary>
    public int connectionZoneID = -1;
}
