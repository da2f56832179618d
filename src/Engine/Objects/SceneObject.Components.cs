namespace Engine;

public sealed partial class SceneObject
{
    /// <summary>In the order in which they were added, the transform first.</summary>
    public ReadList<Component> Components => new(_components);

    public T AddComponent<T>() where T : Component, new() => (T)Add(new T());

    public Component AddComponent(Type type) => Add((Component)Activator.CreateInstance(type)!);

    /// <summary>The first component of a class, base class or interface; null when there is none.</summary>
    public T? GetComponent<T>() where T : class
    {
        foreach (var component in Present)
            if (component is T found && !component.Gone) return found;
        return null;
    }

    public Component? GetComponent(Type type)
    {
        foreach (var component in Present)
            if (type.IsInstanceOfType(component) && !component.Gone) return component;
        return null;
    }

    public void GetComponents<T>(List<T> into) where T : class
    {
        foreach (var component in Present)
            if (component is T found && !component.Gone) into.Add(found);
    }

    /// <summary>The first one found on this object, then below it, depth first; inactive objects count only when asked for.</summary>
    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !Active) return null;
        if (GetComponent<T>() is { } own) return own;
        foreach (var child in Transform.Children)
            if (child.Owner.GetComponentInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }

    public List<T> GetComponentsInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        GetComponentsInChildren(found, includeInactive);
        return found;
    }

    public void GetComponentsInChildren<T>(List<T> into, bool includeInactive = false) where T : class
    {
        if (!includeInactive && !Active) return;
        GetComponents(into);
        foreach (var child in Transform.Children) child.Owner.GetComponentsInChildren(into, includeInactive);
    }

    /// <summary>The nearest one on this object or above it.</summary>
    public T? GetComponentInParent<T>() where T : class
    {
        for (var at = Transform; at is not null; at = at.Parent)
            if (at.Owner.GetComponent<T>() is { } found) return found;
        return null;
    }

    private Component Add(Component component)
    {
        if (_components.Count == 0) throw new GoneException(this);
        if (component is Transform transform)
        {
            ReplaceTransform(transform);
            return transform;
        }
        Take(component);
        component.FollowActivity();
        return component;
    }

    /// <summary>Gives the object another kind of transform, in the same place of the tree.</summary>
    private void ReplaceTransform(Transform next)
    {
        var old = Transform;
        next.Attach(this);
        next.TakePlaceOf(old);
        Unhook(old);
        _components[0] = _transform = next;
        if (next.Hooks != 0) (next.NextHooked, _firstHooked) = (_firstHooked, next);
        _componentChanges++;
        old.Abandon();
        next.FollowActivity();
    }

    /// <summary>Adds a component that is still asleep.</summary>
    internal void Take(Component component)
    {
        component.Attach(this);
        if (component.Hooks != 0) Hook(component);
        _components.Add(component);
        _componentChanges++;
        _transform ??= (Transform)component;
    }

    internal void Detach(Component component)
    {
        if (component.Hooks != 0) Unhook(component);
        _components.RemoveAt(_components.LastIndexOf(component));
        _componentChanges++;
        if (ReferenceEquals(component, _transform)) _transform = null;
    }

    /// <summary>Adds a component to the end of the chain of those with hooks.</summary>
    private void Hook(Component component)
    {
        if (_firstHooked is null) _firstHooked = component;
        else LastHooked().NextHooked = component;
    }

    private void Unhook(Component component)
    {
        if (ReferenceEquals(_firstHooked, component)) _firstHooked = component.NextHooked;
        for (var at = _firstHooked; at is not null; at = at.NextHooked)
            if (ReferenceEquals(at.NextHooked, component)) at.NextHooked = component.NextHooked;
    }

    private Component LastHooked()
    {
        var last = _firstHooked!;
        while (last.NextHooked is { } next) last = next;
        return last;
    }
}
