/*
 * Fills one row of a ranking list from its slot data and the RankingKind it belongs to. Set writes
 * the place, the change since the last count, the name, guild and score, and then ties the two
 * buttons to this row. A click on the profile leads to a guild or a character, depending on the
 * kind, and the reward button, shown for the top ranks, opens the tooltip handed in by the caller.
 */
using System.Globalization;
using Engine.Text;
using Engine.UI;
using TBL.Ranking;
using UIExtension;

namespace Game;

/// <summary>Somebody in the list of a ranking, and how far he has come since the last count.</summary>
public sealed partial class TotalRankingSideSlot : Component
{
    /// <summary>
    /// Both limits are inclusive: rank 3 still gets a picture, and a rise of exactly 100 is still
    /// written as a number.
    /// </summary>
    private const int TopRank = 3, LongestWay = 100;
    private const int RankText = 130253, NobodyText = 44000170, NoGuildText = 44000180, GradeText = 44000130, NewText = 40000134;

    [Authored] private TextGraphic textRanking = null!;
    [Authored] private Image imageRanking = null!;
    [Authored] private Image imageRankChange = null!;
    [Authored] private TextGraphic textRankChangeNum = null!;
    [Authored] private TextGraphic textPlayerName = null!;
    [Authored] private UI_DyeImage dyeImageGuild = null!;
    [Authored] private TextGraphic textGuildName = null!;
    [Authored] private TextGraphic textGrade = null!;
    [Authored] private Button btnProfile = null!;
    [Authored] private Button btnRankingBenefit = null!;
    [Authored] private Image _benefitIcon = null!;

    internal void Set(TotalRankingSideSlotData data, RankingKind kind, UITotalRankingListTooltip rankingTooltip)
    {
        var isTop = data.curRank <= TopRank;
        textRanking.Show(!isTop);
        // NoRank is tested first, or the row would show 2147483647 as its place.
        textRanking.Text = data.curRank == RankManager.NoRank ? TextExtension.GetText(NobodyText) : TextExtension.GetText(RankText, data.curRank);
        imageRanking.Show(isTop);
        if (isTop) imageRanking.ShowSprite(MarkOf(data.curRank));
        ShowChange(data);

        textPlayerName.Text = Markup.Plain(data.name);
        var hasGuild = !string.IsNullOrEmpty(data.guildName);
        dyeImageGuild.Show(hasGuild);
        if (hasGuild) GuildManager.SetGuildEmblem(dyeImageGuild, data.guildMark);
        textGuildName.Text = hasGuild ? Markup.Plain(data.guildName) : TextExtension.GetText(NoGuildText);
        // Points are put into a text of their own; other scores are written whole with separators,
        // as 1234567 becomes 1,234,567, whatever the language of the machine.
        textGrade.Text = kind.Score == RankingKind.PointsText ? TextExtension.GetText(GradeText, data.grade) : data.grade.ToString("N0", CultureInfo.InvariantCulture);

        btnProfile.OnClick.Set(() => ShowProfile(data, kind));
        btnRankingBenefit.Show(isTop);
        _benefitIcon.ShowSprite(Global.UIManager.GetIconSpriteAtlas("AT_OutGame_Pvp", kind.Icon, true));
        // The reward is looked up at the click, by the kind's type and a RankGroup equal to the
        // rank itself.
        btnRankingBenefit.OnClick.Set(() => rankingTooltip.Open(
            Array.Find(Ranking.Array_, row => row.ContentsType == kind.Type && row.RankGroup == data.curRank), btnRankingBenefit.Transform.Position));
    }

    /// <summary>
    /// Null outside 1 to 3, so only UIT_Mark1 to UIT_Mark3 are ever asked for.
    /// </summary>
    internal static Sprite? MarkOf(int rank) => rank is > 0 and <= TopRank ? Global.UIManager.GetIconSpriteAtlas("AT_Exchange", $"UIT_Mark{rank}", true) : null;

    private void ShowChange(TotalRankingSideSlotData data)
    {
        // Positive means risen: from 8 to 5 gives 3 with the rising arrow, from 5 to 8 gives -3
        // with the falling one and the text 3.
        var way = (long)data.prevRank - data.curRank;
        imageRankChange.Show(way != 0);
        if (way != 0) imageRankChange.ShowSprite(Global.UIManager.GetIconSpriteAtlas("AT_Exchange", way < 0 ? "UIT_Down01" : "UIT_Rise01", true));
        // Only rises can count as new: an earlier rank of NoRank gives a huge way and so the text
        // for newcomers, while a fall from 5 to 200 is written as 195.
        textRankChangeNum.Text = way == 0 ? "-"
            : way > LongestWay ? TextExtension.GetText(NewText) : Math.Abs(way).ToString(CultureInfo.InvariantCulture);
    }

    private void ShowProfile(TotalRankingSideSlotData data, RankingKind kind)
    {
        if (kind.IsOfGuilds) ShowGuild(data.guildUID);
        else OtherCharacterProfileManager.ShowOtherCharacterProfile(data.charUID, this);
    }

    /// <summary>It may have gone since it was counted.</summary>
    private static void ShowGuild(GuildUid guild) => GuildManager.SearchGuildByGuildUID(guild, static (isFound, found) =>
    {
        // The popup is opened last in this test, so none appears when the guild is not found.
        if (!isFound || found is null || found.info.guild_uid == 0 || Global.UIManager.OpenUI<UIGuildInfoPopup>(false) is not { } popup) return;
        // Sorted before SetGuild, so that the popup receives the members already in order.
        GuildManager.SortGuildMemberByAuthority(found.guild_member_list);
        popup.SetGuild(found);
        popup.SetFunctionOff();
    });
}
