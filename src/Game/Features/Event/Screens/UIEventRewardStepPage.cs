using Engine.UI;
using UIExtension;
using static Game.UIEventRewardScene;

namespace Game;

/// <summary>A page of rewards that are taken one after the other.</summary>
public abstract partial class UIEventRewardStepPage : UIEventRewardBasePage
{
    private const int Claim = 67000006, Claimed = 67000007, NotReached = 67000008;

    [Authored] private ListView _rewardItemScrollView = null!;

    protected abstract int StepCount { get; }

    /// <summary>The last step may stand in a place of its own.</summary>
    protected virtual int RowCount => StepCount;

    protected abstract RewardItemStateType _GetRewardItemStateType(int index_);

    protected abstract void _SetRow(UIEventRewardItemSlot row_, int index_);

    /// <summary>Shows the steps, from the one on that waits.</summary>
    protected void _SetRewardItemScrollView(bool resetPos_)
    {
        _rewardItemScrollView.Show<UIEventRewardItemSlot>(RowCount, _SetRow, resetPos_);
        for (var index = 0; index < StepCount; index++)
        {
            if (_GetRewardItemStateType(index) != RewardItemStateType.Receivable) continue;
            if (index == 0) return;
            // A list that has just been shown does not know its size.
            Canvas.UpdateAll();
            _rewardItemScrollView.MoveTo(Math.Min(index, RowCount - 1));
            return;
        }
    }

    /// <summary>The button of a row says what can be done with its step.</summary>
    protected static void _SetRewardBtn(UIEventRewardItemSlot row_, RewardItemStateType state_, Action<int> take_)
    {
        var text = TextExtension.GetText(state_ switch
        {
            RewardItemStateType.Received => Claimed,
            RewardItemStateType.None => NotReached,
            _ => Claim,
        });
        row_.SetRewardBtn(text, state_ switch
        {
            RewardItemStateType.Receivable => take_,
            RewardItemStateType.NeedPrevRewardReceive => static _ => Global.UIManager.OpenMsgPopup(UIEventRewardItemSlot.TakeEarlierFirst),
            _ => null,
        });
    }
}
