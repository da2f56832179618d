using Shared;
using TBL.MessagePopupTable;
using UIExtension;

namespace Game;

public sealed partial class UIManager
{
    private const int MostArguments = 3;

    /// <summary>By id, the oldest first.</summary>
    private readonly SortedList<int, UIMsgPopupBase> MsgPopupMap = [];

    private readonly List<int> MsgPopupCloseListWhenUIHide = [];
    private int MsgPopupCnt;
    private int MsgPopupWithRewardID = -1;

    /// <summary>What is seen now and no notice may cover.</summary>
    internal List<KeepsNoticesOff> KeptClear { get; } = [];

    /// <summary>Shows the popup of a table row with its text, and answers its id, or −1 when nothing opened.</summary>
    public int OpenMsgPopup(int tblIndex, Action? OnBtnLeftClick, Action? OnBtnRightClick, List<object>? argument)
    {
        if (argument?.Count > MostArguments)
        {
            Log.Error("인자가 초과 되었습니다.");
            return -1;
        }
        return OpenMsgPopup(tblIndex, OnBtnLeftClick, OnBtnRightClick, argument?.ToArray() ?? []);
    }

    /// <summary>A row that is missing shows its number, so that the player can name it, and a button with the left answer.</summary>
    /// <inheritdoc cref="OpenMsgPopup(int, Action, Action, List{object})"/>
    public int OpenMsgPopup(int tblIndex, Action? OnBtnLeftClick = null, Action? OnBtnRightClick = null, params object[] argument)
    {
        var request = FindRow(tblIndex) is { } row ? MsgPopupRequest.Of(row, ContentOf(row, argument)) : new MsgPopupRequest { Content = tblIndex.ToString() };
        return OpenMsgPopupRoot(request with { OnLeft = OnBtnLeftClick, OnRight = OnBtnRightClick })?.MsgID ?? -1;
    }

    /// <summary>Tells what a server answered.</summary>
    public void OpenMsgPopup(eSERVER_ERROR tblIndex, Action? OnBtnLeftClick = null, Action? OnBtnRightClick = null, List<object>? argument = null) =>
        OpenMsgPopup((int)tblIndex, OnBtnLeftClick, OnBtnRightClick, argument);

    /// <summary>Asks whether to pay a price.</summary>
    public void OpenMsgPopupIconButtonType(
        int tblIndex, Action? OnBtnLeftClick, Action? OnBtnRightClick, List<object>? argument, eCostType eType, int value)
    {
        if (FindRow(tblIndex) is not { } row) return;
        if (argument?.Count > MostArguments)
        {
            Log.Error("인자가 초과 되었습니다.");
            return;
        }
        OpenMsgPopupRoot(MsgPopupRequest.Of(row, ContentOf(row, [.. argument ?? []])) with
        {
            Kind = EUIMsgPopup.Type_6,
            IsOutsideTouchClose = false,
            OnLeft = OnBtnLeftClick,
            OnRight = OnBtnRightClick,
            CostType = eType,
            Value = value,
        });
    }

    /// <summary>Shows one reward with a text; replaces the one shown before.</summary>
    public void OpenMsgPopupWithItem(int tblIndex, string content, int id, MsgPopupRewardType msgPopupRewardType)
    {
        if (FindRow(tblIndex) is not { } row) return;
        var popup = OpenMsgPopupRoot(MsgPopupRequest.Of(row, content) with
        {
            Kind = EUIMsgPopup.Type_7,
            IsOutsideTouchClose = false,
            Value = id,
            RewardType = msgPopupRewardType,
        });
        if (popup) MsgPopupWithRewardID = popup.MsgID;
    }

    /// <summary>Whether the player sees a message; one that has closed by itself keeps its id, but does not count.</summary>
    public bool HasMsgPopup => TopMsgPopup != null;

    public bool IsMsgPopupOpened(int MsgPopupId) => MsgPopupMap.ContainsKey(MsgPopupId);

    public void ResetMsgPopupWithRewardID() => MsgPopupWithRewardID = -1;

    private static MessagePopup? FindRow(int index) =>
        MessagePopup.Map_.TryGetValue(index, out var row) && TextExtension.GetMessageText(row.ContentMsgID, out _) ? row : null;

    private static string ContentOf(MessagePopup row, object[] arguments) =>
        StringUtil.Format(Global.DataManager.GetMessageFromID(row.ContentMsgID), arguments);

    private UIMsgPopupBase? OpenMsgPopupRoot(MsgPopupRequest request)
    {
        if (OpenMsgPopupOf(request.Kind) is not { } popup) return null;
        MsgPopupMap.Add(++MsgPopupCnt, popup);
        popup.MsgID = MsgPopupCnt;
        popup.UIMsgPopupType = request.Kind;
        popup.SetContents(request.Content);
        popup.SetAutoCloseTime(request.AutoCloseTime);
        popup.SetExpend(null);
        popup.Configure(request);
        return popup;
    }

    /// <summary>A notice and a reward replace the open one of their kind.</summary>
    private UIMsgPopupBase? OpenMsgPopupOf(EUIMsgPopup kind)
    {
        switch (kind)
        {
            case EUIMsgPopup.Type_4: return OpenUI<UIMsgPopupSimple>(false);
            case EUIMsgPopup.Type_5: return OpenUI<UIMsgPopupWithTitle>(false);
            case EUIMsgPopup.Type_6: return OpenUI<UIMsgPopupWithCost>(false);
            case EUIMsgPopup.Type_2: ClosePopups(kind, true); return OpenUI<UIMsgPopupGameNotice>(false);
            case EUIMsgPopup.Type_3: ClosePopups(kind, true); return OpenUI<UIMsgPopupErrorNotice>(false);
            case EUIMsgPopup.Type_7: ClosePopups(kind, true); return OpenUI<UIMsgPopupWithReward>(false);
            default: ClosePopups(EUIMsgPopup.Type_1, true); return OpenUI<UIMsgPopupNotice>(false);
        }
    }
}
