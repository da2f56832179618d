/*
 * Chooses between two ways to show the same elements. Init stores the callback that fills them and
 * works out how many fit into the layout; Refresh compares that with the count and switches grid,
 * list and empty mark. The grid copies _itemRectTrans when it lacks children, while the list asks
 * for its items by index. Init must come before Refresh, since without it the limit is 0 and no
 * element is filled.
 */
using Engine.UI;

namespace Game;

/// <summary>Shows a few elements in a plain layout, and a scrolling list when they are more than fit.</summary>
public sealed partial class UIGridAndScrollView : UIComponent
{
    /// <summary>The name of the list's template.</summary>
    private const string ListElement = "link_Item";

    [Authored] private Rect _itemRectTrans = null!;

    /// <summary>A row or a column; the elements are its children.</summary>
    [Authored] private LineLayout _layoutGroup = null!;
    [Authored] private ListView _scrollView = null!;

    /// <summary>Shown when there is nothing else.</summary>
    [Authored] private SceneObject _emptyObj = null!;
    private int _itemCount;
    private int _gridItemMaxCount;
    private Action<Component, int>? _onSetItem;

    /// <param name="onSetItem_">Fills an element's object for an index.</param>
    public void Init(Action<Component, int> onSetItem_)
    {
        if (_layoutGroup == null) return;
        _onSetItem = onSetItem_;
        if (_itemRectTrans == null) return;
        var isColumn = _layoutGroup is VerticalLayout;
        var (size, item) = isColumn ? (_layoutGroup.Rect.Height, _itemRectTrans.Height) : (_layoutGroup.Rect.Width, _itemRectTrans.Width);
        var padding = _layoutGroup.Padding;
        var free = size - 0.5f * (isColumn ? padding.Top + padding.Bottom : padding.Left + padding.Right);
        // n elements have only n - 1 gaps, so one spacing is added to the free length: 430 with
        // elements of 100 and a spacing of 10 gives 440 / 110 = 4.
        _gridItemMaxCount = (int)((_layoutGroup.Spacing + free) / (_layoutGroup.Spacing + item));
    }

    public void Refresh(int count_)
    {
        // Set before the list is shown, because the list's callback checks its index against it.
        _itemCount = count_;
        var scrolls = _gridItemMaxCount < count_;
        ShowList(scrolls);
        ShowGrid(!scrolls && count_ > 0);
        _emptyObj.Show(count_ == 0);
    }

    public ListItem? _ScrollViewOnGetItemByIndex(ListView listView_, int index_)
    {
        if (index_ < 0 || index_ >= _itemCount || listView_.NewItem(ListElement) is not { } item) return null;
        _onSetItem?.Invoke(item, index_);
        return item;
    }

    private void ShowList(bool isShown)
    {
        if (_scrollView == null) return;
        _scrollView.Owner.SetActive(isShown);
        if (!isShown) return;
        // The callback is handed over once; later calls change just the count and go back to the
        // start.
        if (_scrollView.IsInitialised) _scrollView.SetCount(_itemCount, resetPosition: true);
        else _scrollView.Init(_itemCount, _ScrollViewOnGetItemByIndex);
    }

    private void ShowGrid(bool isShown)
    {
        if (_layoutGroup == null) return;
        _layoutGroup.Owner.SetActive(isShown);
        if (!isShown) return;
        var parent = _layoutGroup.Transform;
        for (var i = 0; i < _itemCount; i++)
        {
            // Children from earlier calls are used again and copies made only for the rest. Going
            // from 5 to 3 elements refills three and hides two below.
            var element = i < parent.ChildCount ? parent.GetChild(i) : _itemRectTrans!.Copy(parent);
            element.Owner.SetActive(true);
            _onSetItem?.Invoke(element, i);
        }
        for (var i = _itemCount; i < parent.ChildCount; i++) parent.GetChild(i).Owner.SetActive(false);
    }
}
