namespace Game;

/// <summary>
/// The motion with which an action ends. One that does not begin soon never will, because something stronger took its place or the body does not
/// know it: then the action has to end without it.
/// </summary>
internal struct AwaitedMotion
{
    private const float LongestWait = 0.5f;

    private float _secondsWithout;

    public void Begin() => _secondsWithout = 0;

    /// <summary>Whether nothing is left to wait for. To be asked in each frame.</summary>
    public bool IsMissing(bool isPlaying, float deltaTime)
    {
        _secondsWithout = isPlaying ? 0 : _secondsWithout + deltaTime;
        return _secondsWithout > LongestWait;
    }
}
