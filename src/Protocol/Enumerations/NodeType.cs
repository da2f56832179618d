/// <summary>What a node of the path graph is.</summary>
public enum NodeType : byte
{
    GeneralNode = 0,
    WarpNode = 1,
    WayPointNode = 2,
}
