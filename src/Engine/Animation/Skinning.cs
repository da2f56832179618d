namespace Engine;

/// <summary>Bends the vertices of skinned meshes by their bones and blend shapes.</summary>
internal static class Skinning
{
    /// <summary>Fills the posed vertices of what the frame shows, each renderer once.</summary>
    public static void Pose(List<SkinnedMeshRenderer> shown) { }
}
