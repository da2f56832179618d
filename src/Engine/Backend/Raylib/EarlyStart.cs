namespace Engine.Backend.Raylib;

/// <summary>
/// Drivers that draw in software begin only when a picture is complete. Told to begin earlier, their threads draw while ours still
/// hands over the rest.
/// </summary>
internal sealed class EarlyStart
{
    /// <summary>Each start wakes all threads, so it has to bring them enough to do.</summary>
    private const int EnoughTriangles = 12000;

    /// <summary>Such a driver notes 64 KB for each draw until it begins. A whole picture of a fight took 70 MB, which it then kept.</summary>
    private const int MostDraws = 40;

    private readonly bool _helps = Driver.DrawsInSoftware;
    private int _triangles, _draws;

    public void Add(int triangles)
    {
        if (!_helps) return;
        _triangles += triangles;
        if (++_draws < MostDraws && _triangles < EnoughTriangles) return;
        (_triangles, _draws) = (0, 0);
        Driver.Flush();
    }
}
