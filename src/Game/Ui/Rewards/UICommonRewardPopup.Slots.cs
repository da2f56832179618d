namespace Game;

public partial class UICommonRewardPopup
{
    private int _filled;

    internal static float HeightFor(int itemCount, int columns, float rowHeight, float defaultHeight, float maxHeight)
    {
        var rows = (itemCount + columns - 1) / columns;
        return MathF.Min(defaultHeight + rowHeight * rows, maxHeight);
    }

    /// <summary>Starts over with an empty list.</summary>
    private void Begin(float seconds)
    {
        _autoCloseRemainTime = seconds;
        _filled = 0;
        _rewardListScrollView.Enabled = true;
    }

    /// <summary>The next slot: one that is there already, or a copy of the first.</summary>
    private RewardItemSlot? NextSlot()
    {
        if (_rewardList02_Transform == null || _rewardList02_Transform.ChildCount == 0) return null;
        var isThere = _filled < _rewardList02_Transform.ChildCount;
        var place = isThere
            ? _rewardList02_Transform.GetChild(_filled).Owner
            : _rewardList02_Transform.GetChild(0).Owner.Copy(_rewardList02_Transform);
        _filled++;
        var slot = place.GetComponent<RewardItemSlot>();
        if (slot) slot.IsBigSizeItemCount = showBigSizeCount;
        place.SetActive(true);
        return slot;
    }

    /// <summary>Hides the slots that are left over and fits the list to the others.</summary>
    private void Finish()
    {
        if (_rewardList02_Transform)
            for (var i = _filled; i < _rewardList02_Transform.ChildCount; i++) _rewardList02_Transform.GetChild(i).Owner.SetActive(false);
        ResizeRewardList(_filled);
    }

    /// <summary>Keeps the list's upper edge where it is.</summary>
    private void ResizeRewardList(int itemCount)
    {
        if (_gridLayoutRewardList && _rectRewardList)
        {
            var rowHeight = _gridLayoutRewardList.CellSize.Y + _gridLayoutRewardList.Spacing.Y;
            var height = HeightFor(itemCount, Math.Max(_gridLayoutRewardList.Columns, 1), rowHeight, defaultHeight, maxHeight);
            var growth = height - _rectRewardList.Height;
            _rectRewardList.SetHeight(height);
            _rectRewardList.AnchoredPosition -= new System.Numerics.Vector2(0, growth * (1 - _rectRewardList.Pivot.Y));
        }
        _rewardListScrollView.VerticalPosition = 1;
    }
}
