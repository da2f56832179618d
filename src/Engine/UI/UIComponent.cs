namespace Engine.UI;

/// <summary>Base of everything that stands on a <see cref="UI.Rect"/>; adding one gives its object a rectangle.</summary>
public abstract partial class UIComponent : Component
{
    public Rect Rect => (Rect)Transform;

    /// <summary>The nearest canvas on this object or above it.</summary>
    public Canvas? NearestCanvas => GetComponentInParent<Canvas>();

    /// <summary>The rectangle's size changed.</summary>
    protected virtual void OnSizeChanged() { }

    /// <summary>Children came, went, changed places or activity.</summary>
    protected virtual void OnChildrenChanged() { }

    /// <summary>A child's size changed.</summary>
    private protected virtual void OnChildResized() { }

    internal override void Attach(SceneObject owner)
    {
        base.Attach(owner);
        if (owner.Transform is not UI.Rect) owner.AddComponent<Rect>();
    }

    internal void HearSize() => OnSizeChanged();

    internal void HearChildren(bool resized)
    {
        if (resized) OnChildResized();
        else OnChildrenChanged();
    }
}
