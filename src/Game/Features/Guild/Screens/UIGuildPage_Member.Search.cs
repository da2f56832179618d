using DB.game.guild;
using Engine.Text;
using Engine.UI;

namespace Game;

// Other guilds, looked for by name.
public sealed partial class UIGuildPage_Member
{
    private const int NotFound = 5000160;

    [Authored] private InputField _guildsearch_searchText = null!;
    [Authored] private Button _guildsearch_searchBtn = null!;
    [Authored] private Button _guildsearch_close = null!;
    [Authored] private SceneObject _guildsearch_empty = null!;
    [Authored] private SceneObject _guildsearch_guildinfo = null!;
    [Authored] private UI_DyeImage _guildsearch_emblem = null!;
    [Authored] private TextGraphic _guildsearch_guildname = null!;
    [Authored] private TextGraphic _guildsearch_guildlevel = null!;
    [Authored] private TextGraphic _guildsearch_mastername = null!;
    [Authored] private TextGraphic _guildsearch_membercount = null!;
    [Authored] private TextGraphic _guildsearch_battlepower = null!;
    [Authored] private TextGraphic _guildsearch_notice = null!;
    [Authored] private Button _guildsearch_memberinfo_btn = null!;

    public void OnGuildSearchTab()
    {
        _guildsearch_searchText.OnSubmit.Set(_ => OnClick_GuildSearch());
        _guildsearch_searchBtn.OnClick.Set(OnClick_GuildSearch);
        _guildsearch_close.OnClick.Set(OnClick_GuildSearchClose);
        OnClick_GuildSearchClose();
    }

    public void OnClick_GuildSearch()
    {
        var name = _guildsearch_searchText.Text.Trim();
        if (name.Length > 0) GuildManager.SearchGuildByName(name, (isDone, found) =>
        {
            if (!isDone || this == null) return;
            if (found is null || found.info.guild_uid == 0) Global.UIManager.OpenMsgPopup(NotFound);
            else ShowFound(found);
        });
    }

    public void OnClick_GuildSearchClose()
    {
        _guildsearch_guildinfo.SetActive(false);
        _guildsearch_empty.SetActive(true);
        _guildsearch_searchText.Text = "";
    }

    private void ShowFound(GuildTables found)
    {
        _guildsearch_guildinfo.SetActive(true);
        _guildsearch_empty.SetActive(false);
        GuildManager.SetGuildEmblem(_guildsearch_emblem, found.info.guild_mark);
        _guildsearch_guildname.Text = Markup.Plain(found.info.guild_name);
        _guildsearch_guildlevel.Text = GuildFacts.GradeOf(found.info.guild_grade);
        _guildsearch_mastername.Text = GuildFacts.MasterOf(found);
        _guildsearch_membercount.Text = GuildFacts.CountOf(found.guild_member_list.Count, found.info.guild_agit_grade);
        _guildsearch_battlepower.Text = GuildFacts.PowerOf(found);
        _guildsearch_notice.Text = Markup.Plain(found.info.guild_public_notice ?? "");
        _guildsearch_memberinfo_btn.OnClick.Set(() =>
        {
            GuildManager.SortGuildMemberByAuthority(found.guild_member_list);
            Global.UIManager.OpenUI<UIGuildMemberListPopup>(false)?.SetGuildMemberListInfo(found);
        });
    }
}
