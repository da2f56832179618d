namespace TBL.ReferenceLevelTable;

/// <summary>The minimap of an area.</summary>
[Sheet]
public sealed partial class ReferenceTable
{
    [Key] public readonly int ID;
    public readonly int Path_ID;
    public readonly string MinimapBG;
    public readonly float MinimapSizeX;
    public readonly float MinimapSizeY;
    public readonly float MinimapSizeZ;
    public readonly float MinimapCenterX;
    public readonly float MinimapCenterY;
    public readonly float MinimapCenterZ;
}
