namespace TBL.ReferenceLevelTable;

/// <summary>The minimap of an area.</summary>
[Sheet]
public sealed partial class ReferenceTable
{
    [Key] public readonly int ID;
    public readonly int Path_ID; // area path id the row belongs to
    public readonly string MinimapBG; // asset-bundle key of the minimap background texture
    public readonly float MinimapSizeX; // width of the mapped world area along x
    public readonly float MinimapSizeY; // height of the mapped area along y
    public readonly float MinimapSizeZ; // depth of the mapped world area along z
    public readonly float MinimapCenterX; // centre of the mapped area, x
    public readonly float MinimapCenterY; // centre of the mapped area, y
    public readonly float MinimapCenterZ; // centre of the mapped area, z
}
