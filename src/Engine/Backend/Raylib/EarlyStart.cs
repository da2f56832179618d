namespace Engine.Backend.Raylib;

/// <summary>
/// Drivers that draw in software begin only when a picture is complete. Told to begin earlier, their threads draw while ours still
/// hands over the rest.
/// </summary>
internal sealed class EarlyStart
{
    /// <summary>Each start wakes all threads, so it has to bring them enough to do.</summary>
    private const int EnoughTriangles = 12000;

    private readonly bool _helps = Driver.DrawsInSoftware;
    private int _waiting;

    public void Add(int triangles)
    {
        if (!_helps || (_waiting += triangles) < EnoughTriangles) return;
        _waiting = 0;
        Driver.Flush();
    }
}
