using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>
/// Shows a long list with few items: those that left the view are placed where the list comes into view and filled anew. It keeps the
/// caller's list itself, so that a refresh shows what has changed in it.
/// </summary>
public abstract class RecyclingScroll<T>
{
    private const int Nowhere = int.MinValue;

    private readonly List<BaseScrollItem> scrollItemList = [];
    private ScrollView? scrollRect;
    private IReadOnlyList<T>? scrollDataList;
    private IScrollReceiver? scrollReceiver;
    private IUIActionModule? actionModule;

    /// <summary>For each line of items, the row of the list at which it stands.</summary>
    private int[] _rows = [];
    private int _firstRow = Nowhere;

    public IReadOnlyList<BaseScrollItem> Items => scrollItemList;

    protected BaseScrollPattern Pattern { get; private set; } = new();

    protected bool initFlag => scrollItemList.Count > 0;

    /// <summary>How many rows before the view have items.</summary>
    protected abstract int RowsBefore { get; }

    /// <summary>How many rows have items at all.</summary>
    protected abstract int RowCount { get; }

    protected Rect? Content => scrollRect.Live()?.Content;

    protected Rect? Viewport => scrollRect.Live()?.Viewport;

    public void OnConnectModuleAction(IUIActionModule? module) => actionModule = module;

    public void OnConnectReceiver(IScrollReceiver? receiver) => scrollReceiver = receiver;

    public void OnEnter(IReadOnlyList<T> dataList)
    {
        if (!initFlag) return;
        OnExit();
        scrollDataList = dataList;
        Content!.AnchoredPosition = Vector2.Zero;
        scrollRect!.StopMoving();
        Reset();
        scrollRect.OnMoved.Add(UpdateScroll);
    }

    /// <summary>Shows what the list holds now.</summary>
    public void OnRefresh()
    {
        if (!initFlag || scrollDataList is null) return;
        SizeContent(scrollDataList.Count);
        foreach (var item in scrollItemList) Fill(item);
    }

    /// <summary>Hides the items and lets go of the list.</summary>
    public void OnExit()
    {
        if (scrollRect) scrollRect.OnMoved.Remove(UpdateScroll);
        scrollDataList = null;
        foreach (var item in scrollItemList)
            if (item) item.SetAlive(false);
    }

    /// <summary>Places and fills all items anew.</summary>
    public void Reset()
    {
        if (!initFlag) return;
        SizeContent(scrollDataList?.Count ?? 0);
        Array.Fill(_rows, Nowhere);
        _firstRow = Nowhere;
        UpdateScroll(default);
    }

    protected void Build(ScrollView? rect, SceneObject? resource, BaseScrollPattern pattern)
    {
        if (initFlag || rect == null || resource == null || resource.Transform is not Rect template) return;
        scrollRect = rect;
        Pattern = pattern;
        pattern.Init(rect, template);
        _rows = new int[RowCount];
        for (var i = 0; i < RowCount * pattern.lineCount; i++)
        {
            var item = resource.Copy(rect.Content).EnsureComponent<BaseScrollItem>();
            item.UpdateOwner();
            item.Owner.SetActive(false);
            scrollItemList.Add(item);
        }
    }

    /// <summary>The first row that belongs into view.</summary>
    protected abstract int FindFirstRow(float scrolledRows);

    protected virtual Vector2 ContentSize(int dataCount) => Pattern.GetContentSize(dataCount);

    private void SizeContent(int dataCount)
    {
        if (dataCount > 0) Content!.SetSize(ContentSize(dataCount));
    }

    private void UpdateScroll(Vector2 normalized)
    {
        if (Content == null) return;
        var first = FindFirstRow(Pattern.GetScrollValue(Content.AnchoredPosition));
        if (first == _firstRow) return;
        _firstRow = first;
        for (var row = first - RowsBefore; row < first - RowsBefore + RowCount; row++) Place(row);
    }

    /// <summary>Gives a row its line of items, unless it has it already.</summary>
    private void Place(int row)
    {
        var line = ((row + RowsBefore) % RowCount + RowCount) % RowCount;
        if (_rows[line] == row) return;
        _rows[line] = row;
        var place = Pattern.GetChangePosition(Pattern.itemSize * row);
        for (var column = 0; column < Pattern.lineCount; column++)
        {
            var item = scrollItemList[line * Pattern.lineCount + column];
            item.SetPosition(place + new Vector2(Pattern.ItemWidth * column, 0));
            Fill(item);
        }
    }

    private void Fill(BaseScrollItem item)
    {
        var index = Pattern.GetDataIndex(item.GetOwner());
        if (scrollDataList is null || index < 0 || index >= scrollDataList.Count)
        {
            item.SetAlive(false);
            return;
        }
        // An item wakes before it is filled for the first time, so that it knows its parts.
        item.Owner.SetActive(true);
        item.ConnectActionModule(actionModule);
        item.SetInfo(scrollDataList[index]!, scrollReceiver);
        item.SetAlive(true);
    }
}
