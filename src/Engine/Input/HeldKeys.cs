namespace Engine;

/// <summary>
/// Which of some keys are held in this frame and which were in the last one. A press and release between two frames still makes
/// one frame held and the next one released.
/// </summary>
internal sealed class HeldKeys(int count)
{
    private bool[] _now = new bool[count];
    private bool[] _before = new bool[count];
    private readonly bool[] _pressedAgain = new bool[count];

    public bool Any { get; private set; }

    public bool Held(int key) => _now[key];

    public bool WentDown(int key) => _now[key] && !_before[key];

    public bool WentUp(int key) => !_now[key] && _before[key];

    public void BeginFrame()
    {
        (_now, _before) = (_before, _now);
        Any = false;
    }

    /// <param name="pressed">It went down since the last frame, whether or not it is still held.</param>
    public void Set(int key, bool held, bool pressed)
    {
        // Let go and pressed anew between two frames: the release comes first.
        var again = pressed && _before[key] && !_pressedAgain[key];
        _now[key] = !again && (held || pressed || _pressedAgain[key]);
        _pressedAgain[key] = again;
        Any |= _now[key];
    }
}
