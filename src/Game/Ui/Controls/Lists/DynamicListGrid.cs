using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>
/// A long grid whose elements are made when their row comes near the view, and destroy themselves when it has gone. Override
/// <see cref="OnAddItem"/> to fill them.
/// </summary>
[Waiting("For screens; none needs it yet.")]
public partial class DynamicListGrid : UIComponent
{
    /// <summary>Rows above the view that have elements.</summary>
    internal const int RowsAbove = 2;

    public ScrollView? Dropscrollrect;

    /// <summary>How many elements are made from the top row in view on.</summary>
    public int bundle = 18;

    /// <summary>Elements a row.</summary>
    public int columnCount = 1;
    public DynamicListElement? _dynamicListElement;

    private DynamicListElement?[] DynamicListElementArray = [];

    /// <summary>False while scrolling makes nothing.</summary>
    public bool GridRelease { get; private set; }

    private Rect? Grid => Dropscrollrect.Live()?.Content;

    /// <summary>The top row in view; pulling beyond the beginning counts as going on.</summary>
    internal int TopRow => _dynamicListElement && Grid ? Math.Abs((int)MathF.Floor(Grid.AnchoredPosition.Y / _dynamicListElement.scale.Y)) : 0;

    public virtual void SetContents(int ContentsCount)
    {
        ClearGrid();
        if (ContentsCount == 0 || Grid == null || _dynamicListElement == null) return;
        GridRelease = true;
        DynamicListElementArray = new DynamicListElement?[ContentsCount];
        var cell = _dynamicListElement.scale;
        Grid.SetSize(new Vector2(cell.X * columnCount, cell.Y * MathF.Ceiling((float)ContentsCount / columnCount)));
        Listen();
        ScorllValueChange(default);
    }

    public virtual void ClearGrid()
    {
        GridRelease = false;
        foreach (var element in DynamicListElementArray)
            if (element) Destroy(element.Owner);
        DynamicListElementArray = [];
    }

    /// <summary>Brings the row of an element to the top of the view.</summary>
    public void MoveToGrid(int seq)
    {
        if (Grid == null || _dynamicListElement == null) return;
        Grid.AnchoredPosition = new Vector2(0, _dynamicListElement.scale.Y * (seq / columnCount));
        ScorllValueChange(default);
    }

    /// <summary>Makes an element, unless it is there or there is none of this number.</summary>
    public void AddItem(int seq)
    {
        if (seq < 0 || seq >= DynamicListElementArray.Length || DynamicListElementArray[seq] == true) return;
        var element = _dynamicListElement!.Copy(Grid);
        element.Owner.Name = seq.ToString(System.Globalization.CultureInfo.InvariantCulture);
        element.ParentDynamicListGrid = this;
        element.SeqNumber = seq;
        element.Rect.LocalScale = Vector3.One;
        element.Rect.SetAnchors(Vector2.UnitY, Vector2.UnitY);
        element.Rect.Pivot = Vector2.UnitY;
        element.Rect.AnchoredPosition = new Vector2(seq % columnCount, -(seq / columnCount)) * element.scale;
        element.Owner.SetActive(true);
        DynamicListElementArray[seq] = element;
        OnAddItem(element, seq);
    }

    public virtual void OnAddItem(DynamicListElement Obj, int index) => Obj.Active();

    protected override void OnStarted()
    {
        _dynamicListElement.Show(false);
        // The grid places its elements itself.
        if (GetComponentInChildren<LineLayout>() is { } layout) layout.Enabled = false;
        if (GetComponentInChildren<SizeFitter>() is { } fitter) fitter.Enabled = false;
        Listen();
        GridRelease = true;
    }

    protected override void OnEnabled()
    {
        if (Grid) Grid.AnchoredPosition = Vector2.Zero;
    }

    private void Listen() => Dropscrollrect.Live()?.OnMoved.Set(ScorllValueChange);

    private void ScorllValueChange(Vector2 normalized)
    {
        if (!GridRelease || Grid == null) return;
        var top = TopRow;
        for (var seq = columnCount * (top - RowsAbove); seq < bundle + top * columnCount; seq++) AddItem(seq);
    }
}
