namespace Engine;

public sealed partial class AnimationSystem
{
    private readonly List<SkinnedMeshRenderer> _bending = [];
    private readonly Action<int> _bend;

    public AnimationSystem() => _bend = number => _bending[number].Bend();

    /// <summary>Bends the meshes that cameras see, once a frame for all passes. The drawing system calls it after it has culled.</summary>
    internal void Pose(List<SkinnedMeshRenderer> seen)
    {
        _bending.Clear();
        foreach (var renderer in seen)
            if (renderer.Prepare()) _bending.Add(renderer);
        Crew.Shared.Do(_bending.Count, _bend);
    }
}
