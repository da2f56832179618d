/*
 * Fills a popup from the guild tables it is given: the title sets the members online against all
 * of them, and each member gets a pooled row.
 */
using DB.game.guild;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The members of any guild.</summary>
public sealed partial class UIGuildMemberListPopup : UIPopup
{
    private const int Members = 53000020;

    [Authored] private Button _confirmBtn = null!;
    [Authored] private TextGraphic _titleText = null!;
    [Authored] private ScrollView _scrollRect = null!;
    [Authored] private Rect _listParent = null!;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _confirmBtn.OnClick.Set(() => OnClose(false));
    }

    public void SetGuildMemberListInfo(GuildTables guildTable)
    {
        var members = guildTable.guild_member_list;
        // With 3 of 20 members online the title ends in "(3 / 20)".
        _titleText.Text = $"{TextExtension.GetText(Members)} ({members.Count(static member => member.is_online)} / {members.Count})";
        // The rows get null as click listener, so pressing a row does nothing, while its info
        // button still opens the profile. The block ends the filling before the scroll position is
        // set.
        using (var rows = new PooledRows<UIGuildPage_GuildMemberListSlot>(_listParent))
            foreach (var member in members)
                rows.Next().SetMemberInfo(member.character_uid, member.guild_authority, member.class_type, member.character_name, member.level, member.battle_power, member.is_online, member.last_online_date, null);
        _scrollRect.VerticalPosition = 1;
    }
}
