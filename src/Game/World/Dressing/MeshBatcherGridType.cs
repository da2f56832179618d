namespace Game;

public enum MeshBatcherGridType
{
    Grid2D = 0,
    Grid3D = 1,
}
