using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>A list of several items a row.</summary>
public sealed class MultiScrollController<T> : RecyclingScroll<T>
{
    /// <summary>Rows beyond those that fit into the view.</summary>
    private const int bufferCount = 1;

    protected override int RowsBefore => 0;

    protected override int RowCount => Pattern.viewCount + bufferCount;

    public void OnInit(ScrollView? rect, SceneObject? resource) => Build(rect, resource, new MultiScrollPattern());

    public void OnEnter(IReadOnlyList<T> dataList, IScrollReceiver receiver)
    {
        OnConnectReceiver(receiver);
        OnEnter(dataList);
    }

    /// <summary>Scrolls until an element is the last in view.</summary>
    public void OnMovePosition(int index)
    {
        if (initFlag) Content!.AnchoredPosition = new Vector2(0, MathF.Max(0, Pattern.itemSize * index / Pattern.lineCount - Pattern.ViewSize));
    }

    protected override int FindFirstRow(float scrolledRows) => Math.Max(0, (int)MathF.Floor(scrolledRows));

    protected override Vector2 ContentSize(int dataCount) =>
        new(Viewport!.Width, MathF.Ceiling((float)dataCount / Pattern.lineCount) * Pattern.itemSize);
}
