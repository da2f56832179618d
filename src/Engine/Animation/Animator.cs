namespace Engine;

/// <summary>
/// Plays a controller on the objects below its own: states, poses, root motion, once a frame between the frame steps and the late
/// steps, so that late steps may still correct bones. Deactivating the object takes the controller back to its beginning;
/// disabling the component only holds it.
/// </summary>
public sealed partial class Animator : Component, IAnimated
{
    /// <summary>Stands in while there is no controller, since screens wait for the end of what plays.</summary>
    private static readonly AnimationController s_none = new([], [new AnimationLayer(new AnimationMachine("") { States = [new AnimationState("")] })]);

    private AnimationController? _controller;
    private LayerPlayer[] _layers = [];
    private Skeleton? _skeleton;
    private long _seenFrame;
    private bool _bonesWait = true;

    /// <summary>A new one begins at its first state, with its parameters as authored.</summary>
    public AnimationController? Controller
    {
        get => _controller;
        set
        {
            if (ReferenceEquals(value, _controller)) return;
            foreach (var layer in _layers) layer.Rewind();
            _controller = value;
            SetUp();
        }
    }

    /// <summary>True as soon as a controller is assigned.</summary>
    public bool Initialized => _controller.Live() != null;

    /// <summary>0 holds everything still.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>How large the body is beside the one that its clips were made for; scales offsets and travel.</summary>
    public float BodySize { get; set; } = 1;

    /// <summary>Leaves the bones alone while no camera sees the body; states, times and events run on.</summary>
    public bool SkipsUnseenBones { get; set; }

    /// <summary>Holds still at the first state, parameters as authored, as if newly made.</summary>
    public void Rewind()
    {
        foreach (var layer in _layers) layer.Rewind();
        ResetParameters();
    }

    /// <summary>Moves on by so many seconds at once; 0 makes a state that was just asked for readable, with its pose.</summary>
    public void Evaluate(float seconds)
    {
        // A hidden body may be dressed, too.
        _skeleton?.Refresh();
        if (!Owner.Active) return;
        Step(seconds * Speed);
        WriteBones();
    }

    void IAnimated.Advance(float seconds)
    {
        Step(seconds * Speed);
        if (SkipsUnseenBones && _seenFrame < Clock.FrameNumber - 1) _bonesWait = true;
        else WriteBones();
        MoveRoot();
    }

    /// <summary>Hears that a camera is about to draw the body.</summary>
    internal void Seen()
    {
        _seenFrame = Clock.FrameNumber;
        if (_bonesWait) WriteBones();
    }

    protected override void OnCreated()
    {
        if (_layers.Length == 0) SetUp();
    }

    protected override void OnEnabled() => Host.Current.Animation.Add(this);

    protected override void OnDisabled()
    {
        Host.Current.Animation.Remove(this);
        // What is destroyed tells its behaviours nothing: their character may be gone already.
        if (!Gone && !Owner.Active) Rewind();
    }

    private void SetUp()
    {
        var controller = _controller.Live() ?? s_none;
        SetUpParameters(controller);
        _layers = [.. controller.Layers.Select((layer, index) => new LayerPlayer(this, layer, index))];
    }

    private void Step(float seconds)
    {
        foreach (var layer in _layers) layer.Advance(seconds);
    }

    private void WriteBones()
    {
        _bonesWait = false;
        _skeleton ??= new Skeleton(Transform);
        foreach (var layer in _layers) layer.Bind(_skeleton);
        var pose = _layers[0].Sample(_skeleton);
        for (var i = 1; i < _layers.Length; i++)
        {
            var share = _layers[i].Layer.Weight * _layers[i].Presence;
            if (share > 0) pose.Cover(_layers[i].Sample(_skeleton), _skeleton.SharesOf(_layers[i].Layer), share);
        }
        _skeleton.Write(pose, BodySize);
    }
}
