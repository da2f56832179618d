namespace TBL.ReferenceLevelTable;

/// <summary>The minimap of an area.</summary>
[Sheet]
public sealed partial class ReferenceTable
{
    [Key] public readonly int ID;
    /// <summary>Area path id the row belongs to.</summary>
    public readonly int Path_ID;
    /// <summary>Asset-bundle key of the minimap background texture.</summary>
    public readonly string MinimapBG;
    /// <summary>Width of the mapped world area along x.</summary>
    public readonly float MinimapSizeX;
    /// <summary>Height of the mapped area along y.</summary>
    public readonly float MinimapSizeY;
    /// <summary>Depth of the mapped world area along z.</summary>
    public readonly float MinimapSizeZ;
    /// <summary>Centre of the mapped area, x.</summary>
    public readonly float MinimapCenterX;
    /// <summary>Centre of the mapped area, y.</summary>
    public readonly float MinimapCenterY;
    /// <summary>Centre of the mapped area, z.</summary>
    public readonly float MinimapCenterZ;
}
