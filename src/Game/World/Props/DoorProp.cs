/*
 * Sends a door's child animator the open or close trigger, and keeps that animator enabled only
 * while the child renderer is visible; OnCreated finds both and sets the starting position, and
 * without an animator Open and Close do nothing.
 */
namespace Game;

/// <summary>A door that belongs to the scene.</summary>
public partial class DoorProp : Component
{
    private static readonly int s_open = TextHash.Of("OpenTrigger");
    private static readonly int s_close = TextHash.Of("CloseTrigger");

    public bool OpenedAtStart;

    private Animator? _animator;
    private Renderer? _renderer;

    public void Open() => _animator.Live()?.SetTrigger(s_open);

    public void Close() => _animator.Live()?.SetTrigger(s_close);

    protected override void OnCreated()
    {
        _animator = GetComponentInChildren<Animator>();
        _renderer = GetComponentInChildren<Renderer>();
        // With no renderer nothing ever switches the animator, and it stays as it was.
        if (_renderer != null)
        {
            _renderer.BecameVisible += Wake;
            _renderer.BecameInvisible += Rest;
        }
        if (OpenedAtStart) Open();
        else Close();
    }

    private void Wake() => _animator.Live()?.Enabled = true;

    /// <summary>Nobody sees it move.</summary>
    private void Rest() => _animator.Live()?.Enabled = false;
}
