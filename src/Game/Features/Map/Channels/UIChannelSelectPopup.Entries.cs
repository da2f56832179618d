/*
 * Fills the rows of the channel list and words the title condition of a channel.
 * UpdateChannelSlotList redraws all rows from _zoneChannelInfoList and _selectedIndex, so it has
 * to run after either changes. ConditionOf serves both the row and the tooltip, which differ in
 * their separators.
 */
using Engine.UI;
using OutGame;
using TBL.Title;
using UIExtension;

namespace Game;

// One line of the list, and who may enter its channel.
public sealed partial class UIChannelSelectPopup
{
    private const int ChannelName = 61100002, OnlyFor = 54010080, ClosedTo = 54010090;

    private void UpdateChannelSlotList()
    {
        using var slots = new PooledRows<Rect>(_channelSlotList_TF);
        for (var i = 0; i < _zoneChannelInfoList.Length; i++) SetChannelSlot(slots.Next(), _zoneChannelInfoList[i], i);
    }

    private void SetChannelSlot(Transform slot, ZoneChannelInfo info, int index)
    {
        Global.UIManager.GetServerStatusTextColor(info.status, out var color, out var status);
        var isShut = IsShut(info);
        slot.ShowPart("link_Selected", index == _selectedIndex);
        slot.WritePart("link_ChannelName", TextExtension.GetText(ChannelName, info.channelUid.Value));
        slot.WritePart("link_TitleInfo", ConditionOf(info, " ", ", "));
        slot.WritePart("link_ChannelStatus", status);
        slot.ColorPart("link_ChannelStatus", color);
        slot.ColorPart("link_ChannelStatusIcon", color);
        slot.ShowPart("link_Deactivate", isShut);
        slot.ShowPart("link_Btn", true);
        // The click receives the shut state worked out for this drawing of the row; it is not
        // checked again on the click.
        slot.OnClickPart("link_Btn", () => OnClick_ChannelSlot(slot, info, isShut));
        slot.ShowPart("link_CurrentChannel", info.channelUid == Ingame.ChannelUid);
    }

    /// <summary>The titles that a channel asks for, or refuses; empty when everybody may enter.</summary>
    private static string ConditionOf(ZoneChannelInfo info, string afterHeading, string betweenNames)
    {
        // A required title wins: if one is set, refused titles are not mentioned.
        if (info.need_title_id > 0) return TextExtension.GetText(OnlyFor) + afterHeading + NameOf(info.need_title_id);
        // Covers a missing array as well as one that holds nothing above 0; both mean that no
        // title is refused.
        if (info.except_title_id?.Any(static id => id > 0) != true) return "";
        var names = info.except_title_id.Where(static id => (short)id > 0).Select(NameOf).Where(static name => name.Length > 0);
        return TextExtension.GetText(ClosedTo) + afterHeading + string.Join(betweenNames, names);
    }

    private static string NameOf(int title) => TitleTable.Find((short)title).GetTitleColorName();
}
