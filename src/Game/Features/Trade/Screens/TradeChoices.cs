using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>A list that hangs over the page, from which one thing is chosen. A press beside it closes it.</summary>
public sealed partial class TradeChoices : UIComponent
{
    private const int MostRows = 8;

    private const float Margin = 4;

    [Authored] private ListView _list = null!;
    [Authored] private RectOutsideTouchDownEvent _outside = null!;
    private IReadOnlyList<TradeChoice> _choices = [];
    private Action? _closed;

    public bool IsOpen => Owner.ActiveSelf;

    /// <param name="at">The list hangs at its lower edge, or beside it.</param>
    /// <param name="opener">A press on it is none beside the list.</param>
    /// <param name="closed">Runs before anything is chosen, too.</param>
    internal void Open(Rect at, Rect opener, IReadOnlyList<TradeChoice> choices, bool beside = false, Action? closed = null)
    {
        Close();
        (_choices, _closed) = (choices, closed);
        _outside.ClearBounds();
        _outside.AddBound(opener);
        Owner.SetActive(true);
        Transform.SetAsLastSibling();
        var row = _list.Templates[0].SizeDelta.Y + _list.Gap;
        Rect.SetHeight(Math.Min(_choices.Count, MostRows) * row - _list.Gap - _list.Rect.SizeDelta.Y);
        Rect.Position = at.ToWorld(beside ? new Vector3(at.Max.X + Margin, at.Max.Y, 0) : new Vector3(at.Min.X, at.Min.Y - Margin, 0));
        Rect.KeepInHeightOfParent();
        _list.Show<TradeChoiceRow>(_choices.Count, (line, index) => line.Fill(_choices[index], Close), fromTop: true);
    }

    public void Close()
    {
        if (!IsOpen) return;
        Owner.SetActive(false);
        var closed = _closed;
        _closed = null;
        closed?.Invoke();
    }

    protected override void OnCreated() => _outside.onFinished.Set(Close);
}
