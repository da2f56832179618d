/*
 * Draws the log of past trades that ItemTradeManager holds. Init asks for the log and draws when
 * the answer arrives, while removing one entry or all of them goes through OnRemoved, which draws
 * again only after a success.
 */
using Engine.UI;

namespace Game;

/// <summary>What the character bought and sold, the newest first.</summary>
public sealed partial class UITradeScene_History : UIComponent
{
    [Authored] private SceneObject _emptyMessage_Obj = null!;
    [Authored] private ListView _historyList_LoopList = null!;
    [Authored] private Button _allRemove_Btn = null!;

    public void Init() => ItemTradeManager.UpdateTradeLogList(_ =>
    {
        // The answer can come after this page is gone, so the object is tested before its controls
        // are touched.
        if (this) Show();
    });

    protected override void OnCreated() => _allRemove_Btn.OnClick.Set(() => ItemTradeManager.RemoveTradeLogAll(OnRemoved).LeaveRunning());

    protected override void OnDisabled() => TradeDetails.Close();

    private void Show()
    {
        var log = ItemTradeManager.TradeLogList;
        _emptyMessage_Obj.Show(log.Count == 0);
        _allRemove_Btn.Interactable = log.Count > 0;
        _historyList_LoopList.Show<TradeLogRow>(log.Count, (row, index) => row.Fill(ItemTradeManager.TradeLogList[index], OnClick_RemoveLog), fromTop: true);
    }

    private void OnClick_RemoveLog(TradeUid uid) => ItemTradeManager.RemoveTradeLog(uid, OnRemoved).LeaveRunning();

    private void OnRemoved(bool isSuccess)
    {
        if (isSuccess && this) Show();
    }
}
