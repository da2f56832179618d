/*
 * Gives a character titles, guardians and style points, and changes the title worn, all within a
 * deed. The changes go to Tables, which the deed notes beforehand, so a refusal takes them back.
 * Titles lie in blocks of parallel arrays: id 0 is a free place, and the minimum date means no
 * end. EndOf works out the end that GiveTitle stores and WearTitle checks.
 */
using DB.game;
using TBL.Title;

namespace Service;

// What a character is known by and who goes with it.
internal sealed partial class Hand
{
    /// <summary>A title for some time lasts its full time anew. False when that adds nothing to what the character has, or there is none.</summary>
    public bool GiveTitle(short id)
    {
        if (!TitleTable.Map_.TryGetValue(id, out var title)) return false;
        foreach (var held in Tables.title)
        {
            var place = Array.IndexOf(held.title_id, id);
            if (place < 0) continue;
            // Only a title that can run out is prolonged: held until the 10th, a new end on the
            // 12th replaces it, one on the 8th changes nothing.
            var (before, end) = (held.expire_date[place], EndOf(title));
            var isLonger = before > DateTime.MinValue && end > before;
            if (isLonger) held.expire_date[place] = end;
            return isLonger;
        }
        var block = Tables.title.Find(static block => block.title_id.Contains((short)0));
        if (block == null) Tables.title.Add(block = new t_title { pos = Tables.title.Count });
        var free = Array.IndexOf(block.title_id, (short)0);
        (block.title_id[free], block.expire_date[free]) = (id, EndOf(title));
        return true;
    }

    /// <param name="id">0 takes the present one off.</param>
    public void WearTitle(short id)
    {
        Need(id != Tables.character.title_id, eSERVER_ERROR.SAME_SELECTED_TITLE_ID);
        // An expired title keeps its place in the block, so finding the id is not enough.
        Need(id == 0 || Tables.title.Exists(held => Array.IndexOf(held.title_id, id) is >= 0 and var place
            && (held.expire_date[place] == DateTime.MinValue || held.expire_date[place] > deed.Now)), eSERVER_ERROR.NO_HAVE_TITLE_ID);
        Tables.character.title_id = id;
    }

    public GuardianUid GiveGuardian(int id)
    {
        var guardian = new t_guardian { guardian_uid = deed.NewId(), id = id, level = 1 };
        Tables.guardianList.Add(guardian);
        return guardian.guardian_uid;
    }

    public void GiveStylePoints(int points) => Tables.costume_style.style_exp += points;

    /// <summary>The minimum date for a title that stays.</summary>
    private DateTime EndOf(TitleTable title)
    {
        // Periods end at the midnight that follows them. On a Wednesday (3) the week has 7 - (3 +
        // 6) % 7 = 5 days left, up to Monday; in August the quarter begins in month 7 / 3 * 3 + 1
        // = 7 and ends on 1 October.
        var today = deed.Now.Date;
        return title.MaintainType switch
        {
            eTitleMaintainType.Time => deed.Now.AddSeconds(title.SustainTime),
            eTitleMaintainType.Period => title.PeriodEndType switch
            {
                eTitlePeriodEndType.DayEnd => today.AddDays(1),
                eTitlePeriodEndType.WeekEnd => today.AddDays(7 - ((int)today.DayOfWeek + 6) % 7),
                eTitlePeriodEndType.MonthEnd => new DateTime(today.Year, today.Month, 1).AddMonths(1),
                eTitlePeriodEndType.QuaterEnd => new DateTime(today.Year, (today.Month - 1) / 3 * 3 + 1, 1).AddMonths(3),
                eTitlePeriodEndType.YearEnd => new DateTime(today.Year + 1, 1, 1),
                _ => DateTime.MinValue,
            },
            _ => DateTime.MinValue,
        };
    }
}
