/*
 * Follows the badge of a newly opened mode on its card: the page opens with the player's level
 * exactly at the lock value, the channel's data then fills the card again, and coming back to the
 * page takes the badge away.
 */
using DB;
using Game.Tests.Ui;
using Protocol.Tests.Tables;
using TBL.ContentsTable;

namespace Game.Tests.Features.Pvp;

/// <summary>Where one chooses how to fight other players.</summary>
public sealed class ModeCardTests : UiHost
{
    [Fact]
    public void A_mode_that_has_just_opened_says_so_until_one_looks_again()
    {
        new SceneObject("Main").AddComponent<Main>();
        Rows.Set<Contents>($"ID=1 UIMainClassName={nameof(UIPVPCrimsonBattleScene)} ContentsLockType=Level ContentsLockValue=15");
        RecordHost.Player.character.level = 15;
        var page = Manager.OpenUIScene<UIPvpModeScene>()!;
        var card = page.GetComponentInChildren<UIPvpModeCrimsonContainer>()!;
        // A moment later the channel tells of rank and season.
        card.Init(new PVPThumbnail { rank = 3, season_index = 1 });
        // The second Init, with rank and season, must not wipe out the badge that opening the page
        // has set.
        Assert.True(IsNew());
        Frames(1);
        page.RestoreFromForceHidden();
        Assert.False(IsNew());

        bool IsNew() => card.Transform.Find("Picture/Badge")!.Owner.ActiveSelf;
    }
}
