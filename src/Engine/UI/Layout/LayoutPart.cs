namespace Engine.UI;

/// <summary>Base of components that size or place rectangles; see <see cref="LayoutSystem"/>.</summary>
public abstract partial class LayoutPart : UIComponent
{
    /// <summary>Has the layout worked out anew before the next drawing.</summary>
    public void MarkChanged()
    {
        if (ActiveAndEnabled) Host.Current.Layout.MarkAbove(Rect);
    }

    /// <summary>Sets a field that the layout depends on.</summary>
    private protected void MarkChanged<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        MarkChanged();
    }

    /// <summary>Sizes or places along one axis; widths come before heights, parents before children.</summary>
    internal abstract void Arrange(int axis);

    protected override void OnEnabled() => MarkChanged();

    protected override void OnDisabled() => Host.Current.Layout.MarkAbove(Rect);

    protected override void OnSizeChanged() => MarkChanged();
}
