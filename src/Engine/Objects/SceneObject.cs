using System.Runtime.CompilerServices;
using Maths;

namespace Engine;

/// <summary>A named node of the scene's tree that carries components.</summary>
public sealed partial class SceneObject : EngineObject
{
    private readonly List<Component> _components = new(4);
    private Transform? _transform;

    /// <summary>Begins the chain of those that hear when the activity changes.</summary>
    private Component? _firstHooked;

    /// <summary>Holds for root objects; all others are where their root is.</summary>
    private Scene _scene;
    private int _nameHash;
    private int _componentChanges;
    private bool _removing;

    /// <summary>Makes an active object in the active scene, or under a parent with a local placement of zero.</summary>
    public SceneObject(string name = "", Transform? parent = null) : this(name, parent, new Transform()) { }

    internal SceneObject(string name, Transform? parent, Transform transform, Scene? scene = null)
    {
        Name = name;
        _scene = parent?.Owner.Scene ?? scene ?? Scenes.Active;
        Take(transform);
        transform.Join(parent);
        FollowActivity();
    }

    /// <summary>An object like another, still without components and place, asleep.</summary>
    internal SceneObject(SceneObject original, Scene scene)
    {
        Name = original.Name;
        Tag = original.Tag;
        Layer = original.Layer;
        ActiveSelf = original.ActiveSelf;
        _scene = scene;
    }

    public override string Name
    {
        get => base.Name;
        set => (base.Name, _nameHash) = (value, 0);
    }

    /// <summary>The text hash of the name, worked out once.</summary>
    public int NameHash => _nameHash != 0 ? _nameHash : _nameHash = TextHash.Of(Name);

    public Transform Transform => _transform ?? GoneException.Throw<Transform>(this);

    public Scene Scene => _transform?.Parent?.Owner.Scene ?? _scene;

    public string Tag { get; set; } = "";

    /// <summary>0 to 31; cameras, lights and physics choose by it.</summary>
    public int Layer { get; set; }

    /// <summary>The object's own flag; see <see cref="Active"/>.</summary>
    public bool ActiveSelf { get; private set; } = true;

    /// <summary>True when the object and all above it are active.</summary>
    public bool Active { get; private set; }

    /// <summary><see cref="Scene"/> for those who know that this is a root object.</summary>
    internal Scene RootScene => _scene;

    /// <summary>True once a component of the object ran a routine.</summary>
    internal bool HasRoutines { get; set; }

    /// <summary>The components, the transform first; none are left of an object that was removed.</summary>
    private List<Component> Present => _components.Count > 0 ? _components : throw new GoneException(this);

    public void SetActive(bool active)
    {
        if (ActiveSelf == active) return;
        ActiveSelf = active;
        FollowActivity();
    }

    /// <summary>Keeps the object and all below it when a scene is replaced. It becomes a root object.</summary>
    public void SurviveLoads()
    {
        if (!Host.GameRuns) return;
        Transform.SetParent(null);
        Transform.MoveTo(Scenes.Surviving);
    }

    /// <summary>Makes the object, wherever it came from, a root object of the active scene, with which it then goes.</summary>
    public void JoinActiveScene() => Transform.MoveTo(Scenes.Active);

    public override bool CallByName(string method, object? argument)
    {
        if (method != nameof(SetActive)) return false;
        SetActive(CallArgument.To(argument, true));
        return true;
    }

    /// <summary>Works out the activity anew and lets components and children follow it.</summary>
    internal void FollowActivity()
    {
        var active = ActiveSelf && !Gone && (Transform.Parent?.Owner.Active ?? _scene.Live);
        if (active != Active) Switch(active);
    }

    private void Switch(bool active)
    {
        SwitchAlone(active);
        while (_transform is { ChildCount: > 0 } transform && Active == active && !TellChildren(transform.Children, active)) { }
    }

    /// <summary>
    /// Switches the object without those below it. This and what it calls ask to be inlined: effects come and go all the time, but the
    /// compiler judges by what it saw while the game was loading.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void SwitchAlone(bool active)
    {
        Active = active;
        if (!active && HasRoutines) Host.Current.Routines.Hide(this);
        // Hooks may add, remove and move components and children. Then a walk begins anew: who follows already is passed quickly.
        while (!TellComponents()) { }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private bool TellComponents()
    {
        var changes = _componentChanges;
        for (var component = _firstHooked; component is not null; component = component.NextHooked)
        {
            component.FollowActivity(Active);
            if (_componentChanges != changes) return false;
        }
        return true;
    }

    private bool TellChildren(TransformList children, bool active)
    {
        var changes = children.Changes;
        foreach (var child in children.Span)
        {
            var below = child.Owner;
            var follows = active && below.ActiveSelf && !below.Gone;
            if (follows == below.Active) continue;
            // Most have nobody below them, and are told without a call.
            if (child.ChildCount == 0) below.SwitchAlone(follows);
            else below.Switch(follows);
            if (children.Changes != changes || Active != active) return false;
        }
        return true;
    }

    internal void SetScene(Scene scene) => _scene = scene;

    internal override bool AwaitsRemoval => Gone && _components.Count > 0;

    private protected override void Condemn() => MarkGone();

    private void MarkGone()
    {
        Gone = true;
        foreach (var component in _components) component.MarkGone();
        foreach (var child in Transform.Children) child.Owner.MarkGone();
    }

    internal override void Remove()
    {
        // A last hook may destroy what is being removed already.
        if (_removing || _components.Count == 0) return;
        _removing = true;
        MarkGone();
        FollowActivity();
        var children = Transform.Children;
        for (var i = children.Count - 1; i >= 0; i--)
            if (i < children.Count) children[i].Owner.Remove();
        for (var i = _components.Count - 1; i > 0; i--)
            if (i < _components.Count) _components[i].Remove();
        Transform.Leave();
        Transform.Remove();
    }
}
