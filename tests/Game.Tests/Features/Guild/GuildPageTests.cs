using DB.game.guild;
using DB.game.pc.guild;
using Game.Tests.Ui;
using MultiGame;
using ZozivuVIR;

namespace Game.Tests.Features.Guild;

public sealed class GuildPageTests : UiHost
{
    [Fact]
    public void Who_was_in_the_shop_still_sees_that_somebody_wants_to_join()
    {
        var guild = GuildTables.Create();
        (guild.info.guild_uid, guild.info.guild_name) = (1, "Night Oil");
        GuildManager.InitGuildInfo(GuildInfo.Create(), eGuildUpdateType.None);
        GuildManager.InitGuildTables(guild, eGuildUpdateType.None);
        var page = Manager.OpenUIScene<UIGuildPage>()!;
        page.ForceHide();
        page.RestoreFromForceHidden();

        var request = GuildTables.Create();
        request.guild_join_approval_request_list.Add(new t_guild_member { guild_uid = 1, character_uid = 8, character_name = "Cid", eflag = eDirtyFlag.INSERT });
        GuildManager.UpdateGuildTables(request, eGuildUpdateType.JoinRequest);
        Assert.True(page.Transform.Find("Body/Content/Member/Parts/Tabs/TabMembers/Dot")!.Owner.Active);
    }
}
