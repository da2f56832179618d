using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>A module that makes the content of a list as long as its elements need.</summary>
[Authored]
public partial class BaseElementUIModule : SimpleUIModule, IScrollReceiver
{
    public ScrollView? _scrollrect;

    /// <summary>Its cells measure the content.</summary>
    public GridLayout? _layoutgroup;
    public BaseScrollItem? _baseScrollItem;

    public BaseScrollItem? ScrollItem => _baseScrollItem;

    public virtual void OnSetInfoEvent<T1>(T1 value) { }

    public virtual void OnSelectEvent<T1>(T1 value) { }

    public void SetElementInfo<T>(List<T> list) => DynamicContentSize(list.Count);

    /// <summary>None leave the size as it was.</summary>
    public void DynamicContentSize(int count)
    {
        if (_scrollrect == null || _layoutgroup == null) return;
        var cell = _layoutgroup.CellSize;
        if (count != 0 && _scrollrect.Horizontal) _scrollrect.Content.SetSize(new Vector2(cell.X * count, cell.Y));
        else if (count != 0 && _scrollrect.Vertical) _scrollrect.Content.SetSize(new Vector2(cell.X, cell.Y * count));
        _scrollrect.Content.AnchoredPosition = Vector2.Zero;
    }

    public override void OnDestroyModule()
    {
        _scrollrect = null;
        _layoutgroup = null;
        _baseScrollItem = null;
        base.OnDestroyModule();
    }
}
