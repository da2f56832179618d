using Engine;

namespace Gallery.Bodies;

/// <summary>Does something again and again.</summary>
internal sealed partial class Repeating : Component
{
    public Action? Action { get; set; }

    /// <summary>Seconds from one time to the next; 0 means every frame.</summary>
    public float Every;

    private float _left;

    protected override void OnFrame()
    {
        _left -= Clock.Delta;
        if (_left > 0) return;
        _left = Every;
        Action?.Invoke();
    }
}
