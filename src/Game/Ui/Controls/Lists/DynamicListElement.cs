using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>An element of a <see cref="DynamicListGrid"/>.</summary>
public partial class DynamicListElement : UIComponent
{
    /// <summary>The size of a cell.</summary>
    public Vector2 scale = new(100);

    /// <summary>The element's number in the list.</summary>
    public int SeqNumber { get; internal set; }

    public DynamicListGrid? ParentDynamicListGrid { get; internal set; }

    /// <summary>It stands in its place and goes when its row is far from the view.</summary>
    public bool SetItem { get; private set; }

    public virtual void OnStart() { }

    public virtual void OnDispose() { }

    public virtual void Active()
    {
        Owner.SetActive(true);
        SetItem = true;
    }

    protected override void OnStarted() => OnStart();

    protected override void OnFrame()
    {
        if (!SetItem || ParentDynamicListGrid.Live() is not { } grid) return;
        var top = grid.TopRow;
        if (SeqNumber > grid.bundle + top * grid.columnCount || SeqNumber < grid.columnCount * (top - DynamicListGrid.RowsAbove)) Destroy(Owner);
    }

    protected override void OnDestroyed() => OnDispose();
}
