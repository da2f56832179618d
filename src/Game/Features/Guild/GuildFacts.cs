using System.Globalization;
using DB;
using DB.game.guild;
using Engine.Text;
using TBL.GuildTable;
using UIExtension;

namespace Game;

/// <summary>What several screens tell of a guild in the same words.</summary>
internal static class GuildFacts
{
    private const int Grade = 53100190, TooLong = 5400200, NotAllowed = 5400100, LongestNotice = 40;

    public static string GradeOf(int grade) => TextExtension.GetText(Grade, grade);

    /// <summary>The row of a guild with so many points; the highest one beyond all.</summary>
    public static GuildGrade? GradeRow(int points) =>
        Array.Find(GuildGrade.Array_, row => row.GuildPointMin <= points && points <= row.GuildPointMax) ?? GuildGrade.Array_.MaxBy(static row => row.Grade);

    public static string CountOf(int members, short agitGrade) => $"{members} / {AgitGrade.Map_.GetValueOrDefault(agitGrade)?.GuildMemberMax ?? 0}";

    public static string MasterOf(GuildTables guild) =>
        Markup.Plain(guild.guild_member_list.Find(static member => member.guild_authority == eGuildMemberAuthority.Master)?.character_name ?? "");

    public static string PowerOf(GuildTables guild) =>
        Write(guild.guild_member_list.Count == 0 ? 0 : (int)Math.Round(guild.guild_member_list.Average(static member => member.battle_power), MidpointRounding.AwayFromZero));

    public static string Write(int number) => number.ToString("N0", CultureInfo.InvariantCulture);

    /// <summary>Tells the player what is wrong with a notice, if anything is.</summary>
    public static bool CheckNotice(string text)
    {
        if (text.Length <= LongestNotice) return CheckWords(text, BannedWordsUtil.PermitType._CHAT);
        Global.UIManager.OpenMsgPopup(TooLong);
        return false;
    }

    public static bool CheckWords(string text, BannedWordsUtil.PermitType kind)
    {
        if (!BannedWordsUtil.IsMatchBann(text) && !BannedWordsUtil.IsMatchPermit(kind, text)) return true;
        Global.UIManager.OpenMsgPopup(NotAllowed);
        return false;
    }

    /// <summary>A button's label with a price, in red while the player cannot pay.</summary>
    public static string Priced(int text, string between, eCostType type, int price, Color enough)
    {
        var color = RecordHost.Player.CheckPlayerGoods(type, price) ? enough : enough == Palette.Ink ? Palette.Debt : Palette.Danger;
        return $"{TextExtension.GetText(text)}{between}<sprite=\"Currency\" name=\"{type}\"><color=#{Utility.ColorToHex(color)}>{Write(price)}</color>";
    }
}
