using System.Numerics;

namespace Engine;

public partial class Transform
{
    public int ChildCount => _children.Count;

    public Transform Root => Parent is null ? this : Parent.Root;

    /// <summary>The children in drawing and search order.</summary>
    public TransformList Children => _children;

    /// <summary>The place among the siblings; larger numbers than there are siblings mean the last place.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            var siblings = Siblings;
            siblings.Move(this, Math.Clamp(value, 0, siblings.Count - 1));
            Parent?.OnChildrenChanged();
        }
    }

    /// <summary>Kept by the list of its siblings.</summary>
    internal int SiblingPlace { get; set; }

    private TransformList Siblings => Parent?._children ?? Owner.RootScene.Roots;

    public Transform GetChild(int index) => _children[index];

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    public bool IsChildOf(Transform ancestor)
    {
        for (var t = this; t is not null; t = t.Parent)
            if (ReferenceEquals(t, ancestor)) return true;
        return false;
    }

    /// <summary>The child found by its exact name, or by a path of names with slashes; null when there is none.</summary>
    public Transform? Find(string path)
    {
        var rest = path.AsSpan();
        var at = this;
        while (true)
        {
            var slash = rest.IndexOf('/');
            var next = at.FindChild(slash < 0 ? rest : rest[..slash]);
            if (next is null || slash < 0) return next;
            at = next;
            rest = rest[(slash + 1)..];
        }
    }

    /// <summary>The first object of this exact name anywhere below, depth first.</summary>
    public Transform? FindBelow(string name)
    {
        foreach (var child in _children)
        {
            if (child.Gone) continue;
            if (child.Name == name) return child;
            if (child.FindBelow(name) is { } found) return found;
        }
        return null;
    }

    private Transform? FindChild(ReadOnlySpan<char> name)
    {
        foreach (var child in _children)
            if (!child.Gone && name.SequenceEqual(child.Name)) return child;
        return null;
    }

    /// <summary>Moves under another parent, or to the scene's root, with its world placement or its local one kept.</summary>
    public void SetParent(Transform? parent, bool keepWorld = true)
    {
        if (ReferenceEquals(parent, Parent)) return;
        if (parent is not null && parent.IsChildOf(this)) throw new InvalidOperationException($"{parent.Name} lies below {Name}.");

        if (parent is null) Owner.SetScene(Owner.Scene);
        if (keepWorld) MoveKeepingWorld(parent);
        else Move(parent);
        if (Owner.ActiveSelf) Owner.FollowActivity();
    }

    /// <summary>Makes the object, with all below it, a root object of a scene. The local placement is kept.</summary>
    internal void MoveTo(Scene scene)
    {
        Leave();
        Owner.SetScene(scene);
        Join(null);
        Invalidate();
        if (Owner.ActiveSelf) Owner.FollowActivity();
    }

    /// <summary>Takes the last place under a parent, or among the scene's roots.</summary>
    internal void Join(Transform? parent)
    {
        JoinUnseen(parent);
        OnParentSet();
        Parent?.OnChildrenChanged();
    }

    /// <summary>As <see cref="Join"/>, while the parent is still being built.</summary>
    internal void JoinUnseen(Transform? parent)
    {
        Parent = parent;
        Siblings.Add(this);
    }

    internal void Leave()
    {
        Siblings.Remove(this);
        Parent?.OnChildrenChanged();
        Parent = null;
    }

    internal void TakePlaceOf(Transform old)
    {
        old.Siblings.Replace(old, this);
        Parent = old.Parent;
        foreach (var child in old._children.Span)
        {
            _children.Add(child);
            child.Parent = this;
        }
        old._children.Clear();
        // Whatever is below a stale transform counts as stale already, which the children are not.
        _stale = false;
        SetLocal(old._localPosition, old._localRotation, old._localScale);
    }

    /// <summary>Ends as another transform has taken its place.</summary>
    internal void Abandon()
    {
        MarkGone();
        Parent = null;
    }

    private protected override void Condemn() => Log.Error($"{this} cannot be destroyed without its object.");

    /// <summary>Hears that children came, went or changed places.</summary>
    private protected virtual void OnChildrenChanged() { }

    /// <summary>Hears that it stands below another parent, before its kept world placement is restored.</summary>
    private protected virtual void OnParentSet() { }

    private void Move(Transform? parent)
    {
        Leave();
        Join(parent);
        Invalidate();
    }

    private void MoveKeepingWorld(Transform? parent)
    {
        var (position, rotation, scale) = (Position, WorldRotation, WorldScale);
        Move(parent);
        Position = position;
        WorldRotation = rotation;
        var parentScale = Parent is null ? Vector3.One : Parent.WorldScale;
        LocalScale = new Vector3(Divide(scale.X, parentScale.X), Divide(scale.Y, parentScale.Y), Divide(scale.Z, parentScale.Z));
    }

    private static float Divide(float value, float by) => by == 0 ? 0 : value / by;
}
