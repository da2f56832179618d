using Engine.Text;
using Engine.UI;
using TBL.GuildTable;
using UIExtension;

namespace Game;

// What the guild has, and what its master tells it.
public sealed partial class UIGuildPage_Member
{
    private const int None = 700798, EveryDay = 917000067;

    [Authored] private TextGraphic _guildinfo_ranking = null!;
    [Authored] private TextGraphic _guildinfo_mineral = null!;
    [Authored] private TextGraphic _guildinfo_agitLevel = null!;
    [Authored] private TextGraphic _warHours = null!;
    [Authored] private TextGraphic _guildInfo_notice = null!;
    [Authored] private InputField _guildInfo_notice_input = null!;
    [Authored] private Button _guildInfo_notice_btn = null!;

    /// <summary>The button's sign while the notice is written.</summary>
    [Authored] private SceneObject _guildInfo_notice_selected = null!;
    [Authored] private Button _guildInfo_manage_btn = null!;
    [Authored] private Button _guildInfo_quit_btn = null!;

    private bool IsWriting => _guildInfo_notice_input.Owner.ActiveSelf;

    private static string PrivateNotice => Guild.info.guild_private_notice ?? "";

    public void OnGuildInfoTab()
    {
        ShowRank();
        _guildinfo_mineral.Text = GuildFacts.Write(Guild.info.guild_mineral);
        _guildinfo_agitLevel.Text = GuildFacts.GradeOf(Guild.info.guild_agit_grade);
        _warHours.Text = MineWarInfo.Array_ is [var war, ..] ? TextExtension.GetText(EveryDay, war.OpenTime.ToString("hh\\:mm"), (war.OpenTime + TimeSpan.FromSeconds(war.PlayTime)).ToString("hh\\:mm")) : "";
        ShowNotice();
        var isMaster = GuildManager.IsGuildMaster();
        _guildInfo_notice_btn.Offer(isMaster, OnClick_NoticeModify);
        _guildInfo_manage_btn.Offer(isMaster, OnClick_GuildManage);
        _guildInfo_quit_btn.Offer(!isMaster, GuildLeaving.Ask);
        _guildInfo_notice_input.CheckWhenWritten(text => GuildFacts.CheckNotice(text));
    }

    /// <summary>Begins to write the notice, or keeps what was written.</summary>
    public void OnClick_NoticeModify()
    {
        var text = _guildInfo_notice_input.Text;
        if (!IsWriting)
        {
            _guildInfo_notice.Show(false);
            _guildInfo_notice_input.Show(true);
            _guildInfo_notice_input.Text = PrivateNotice;
            _guildInfo_notice_selected.SetActive(true);
            _guildInfo_notice_input.Activate();
        }
        else if (text == PrivateNotice) ShowNotice();
        else if (GuildFacts.CheckNotice(text)) GuildManager.GuildInfoPrivateNoticeUpdate(text, isDone =>
        {
            if (isDone && this) ShowNotice();
        });
    }

    public void OnClick_GuildManage()
    {
        if (Global.UIManager.OpenUI<UIGuildManagePopup>(false) is { } popup) popup.OnCloseEvent = () =>
        {
            if (this && Owner.Active && GuildManager.HasGuild()) Init(_guildPage!);
        };
    }

    private void ShowNotice()
    {
        _guildInfo_notice.Show(true);
        _guildInfo_notice.Text = Markup.Plain(PrivateNotice);
        _guildInfo_notice_input.Show(false);
        _guildInfo_notice_selected.SetActive(false);
    }

    private void ShowRank() =>
        _guildinfo_ranking.Text = RankManager.MyGuildPointRank == int.MaxValue ? TextExtension.GetText(None) : GuildFacts.Write(RankManager.MyGuildPointRank);
}
