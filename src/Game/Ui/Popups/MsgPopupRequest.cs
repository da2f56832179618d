using TBL.MessagePopupTable;

namespace Game;

/// <summary>All that a message popup is told when it opens.</summary>
internal sealed record MsgPopupRequest
{
    public EUIMsgPopup Kind { get; init; } = EUIMsgPopup.Type_4;

    public string Title { get; init; } = "";

    public string Content { get; init; } = "";

    public EUIMsgPopupButtonGroup ButtonGroup { get; init; } = EUIMsgPopupButtonGroup.Confirm;

    public Action? OnLeft { get; init; }

    public Action? OnRight { get; init; }

    /// <summary>Seconds, or 0 for a popup that waits for the player.</summary>
    public float AutoCloseTime { get; init; }

    public bool IsOutsideTouchClose { get; init; }

    public eCostType CostType { get; init; }

    /// <summary>The price, or the id of the reward.</summary>
    public int Value { get; init; }

    public MsgPopupRewardType RewardType { get; init; }

    public static MsgPopupRequest Of(MessagePopup row, string content) => new()
    {
        Kind = row.PopUpType,
        Title = row.TitleMsgID == 0 ? "" : Global.DataManager.GetMessageFromID(row.TitleMsgID),
        Content = content,
        ButtonGroup = row.ButtonGroupType,
        AutoCloseTime = row.AutoDestroyTime,
        IsOutsideTouchClose = row.isOutsideTouchClose,
    };
}
