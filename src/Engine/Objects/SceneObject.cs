namespace Engine;

/// <summary>A named node of the scene's tree that carries components.</summary>
public sealed partial class SceneObject : EngineObject
{
    private readonly List<Component> _components = [];

    /// <summary>Makes an active object in the active scene, or under a parent with a local placement of zero.</summary>
    public SceneObject(string name = "", Transform? parent = null) : this(name, parent, new Transform()) { }

    internal SceneObject(string name, Transform? parent, Transform transform, Scene? scene = null)
    {
        Name = name;
        Scene = scene ?? parent?.Owner.Scene ?? Scenes.Active;
        Transform = transform;
        transform.Attach(this);
        _components.Add(transform);
        transform.JoinRoots();
        if (parent is not null) transform.SetParent(parent, keepWorld: false);
        FollowActivity();
    }

    public override string Name { get; set; }

    public Transform Transform { get; private set; }

    public Scene Scene { get; private set; }

    public string Tag { get; set; } = "";

    /// <summary>0 to 31; cameras, lights and physics choose by it.</summary>
    public int Layer { get; set; }

    /// <summary>The object's own flag; see <see cref="Active"/>.</summary>
    public bool ActiveSelf { get; private set; } = true;

    /// <summary>True when the object and all above it are active.</summary>
    public bool Active { get; private set; }

    public void SetActive(bool active)
    {
        if (ActiveSelf == active) return;
        ActiveSelf = active;
        FollowActivity();
    }

    /// <summary>Keeps the object and all below it when a scene is replaced. Only a root object can be kept.</summary>
    public void SurviveLoads()
    {
        Transform.SetParent(null);
        MoveTo(Scenes.Surviving);
    }

    /// <summary>Works out the activity anew and lets components and children follow it.</summary>
    internal void FollowActivity()
    {
        var active = ActiveSelf && !Gone && (Transform.Parent?.Owner.Active ?? Scene.Live);
        if (active == Active) return;
        Active = active;
        if (!active) Host.Current.Routines.StopAll(this);
        for (var i = 0; i < _components.Count; i++) _components[i].FollowActivity();
        // Hooks may move children about: those that already follow are passed over quickly.
        for (var i = 0; i < Transform.ChildCount && Active == active; i++) Transform.GetChild(i).Owner.FollowActivity();
    }

    /// <summary>Takes the object, with all below it, to another scene. The caller places it in the tree.</summary>
    internal void MoveTo(Scene scene)
    {
        if (ReferenceEquals(scene, Scene)) return;
        if (Transform.Parent is null && Scene.Roots.Remove(Transform)) scene.Roots.Add(Transform);
        SetScene(scene);
        FollowActivity();
    }

    private void SetScene(Scene scene)
    {
        Scene = scene;
        foreach (var child in Transform.Children) child.Owner.SetScene(scene);
    }

    internal override bool AwaitsRemoval => Gone && _components.Count > 0;

    private protected override void Condemn()
    {
        MarkGone();
        Host.Current.Condemned.Add(this);
    }

    private void MarkGone()
    {
        Gone = true;
        foreach (var component in _components) component.MarkGone();
        foreach (var child in Transform.Children) child.Owner.MarkGone();
    }

    internal override void Remove()
    {
        if (_components.Count == 0) return;
        if (!Gone) MarkGone();
        FollowActivity();
        while (Transform.ChildCount > 0) Transform.GetChild(Transform.ChildCount - 1).Owner.Remove();
        for (var i = _components.Count - 1; i > 0; i--) _components[i].Remove();
        Transform.LeaveTree();
        Transform.Remove();
    }
}
