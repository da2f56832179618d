namespace Game;

/// <summary>Keeps a page of items before the view, one in it and one behind it.</summary>
public abstract class PagedScroll<T> : RecyclingScroll<T>
{
    protected override int RowsBefore => Pattern.viewCount;

    protected override int RowCount => Pattern.viewCount * 3;

    protected override int FindFirstRow(float scrolledRows) => (int)scrolledRows / Pattern.viewCount * Pattern.viewCount;
}
