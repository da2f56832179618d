/*
 * Fills the guildhall tab and leads through raising the hall. OnAgitTab draws it from the grade
 * table, the guild's record and the selected grade; a tap on a grade only changes the selection
 * and draws again. The selected grade decides what is described, while the price and the upgrade
 * concern NextHall. A press on the upgrade button passes MayUpgrade, the requirements and a
 * question before GuildAgitBuy is called.
 */
using DB;
using TBL.GuildTable;
using UIExtension;

namespace Game;

public sealed partial class UIGuildAgitManagerScene
{
    private const int HallGrade = 53000450, GuildGradeNeeded = 53000460, NoConditions = 53000440, InGold = 53000510, InLampstone = 53000520;
    private const int RaiseHall = 5000410, GuildTooSmall = 123121, TooLittleLampstone = 123123, TooLittleGold = 110020;
    private const string Lampstone = "Mineral";

    /// <summary>By grade: how it looks there, and what it is good for. The last ones also serve what comes after.</summary>
    private static readonly int[] s_views = [22000000, 22000010, 22000020, 22000030], s_benefits = [53000470, 53000480, 53000490, 53000500];

    /// <summary>The pictures of the grades.</summary>
    [Authored] private SceneObject[] _agit_grade_objects = [];

    /// <summary>
    /// -1 fits no row; OnOpenComplete puts a real grade here before the tab is first drawn.
    /// </summary>
    private int _agitSelectedGrade = -1;

    /// <summary>
    /// Looked up anew at each use, so it follows the guild: at grade 2 it is row 3, and null when
    /// no further row exists.
    /// </summary>
    private static AgitGrade? NextHall => AgitGrade.Map_.GetValueOrDefault((short)(Guild.guild_agit_grade + 1));

    public void OnAgitTab(bool initScroll)
    {
        ShowTab(isMine: false);
        ShowGrades(AgitGrade.Array_.Select(static row => row.Grade), HallGrade, Guild.guild_agit_grade, _agitSelectedGrade, OnClick_AgitSlot, initScroll);
        if (Array.Find(AgitGrade.Array_, row => row.Grade == _agitSelectedGrade) is { } selected) Describe(selected);
        _upgrade_btn.Offer(NextHall is not null, OnClick_AgitUpgrade);
        if (NextHall is not { } next) return;
        // The line holds one price: the currency cost goes first, and lampstone shows only if that
        // cost is below 1.
        if (next.RequireCostValue >= 1) ShowCost($"{next.RequireCostType}", next.RequireCostValue, RecordHost.Player.CheckPlayerGoods(next.RequireCostType, next.RequireCostValue));
        else if (next.RequireGuildMineral >= 1) ShowCost(Lampstone, next.RequireGuildMineral, Guild.guild_mineral >= next.RequireGuildMineral);
        else ShowCost("", 0, canPay: true);
    }

    public void OnClick_AgitSlot(int grade)
    {
        _agitSelectedGrade = grade;
        OnAgitTab(false);
    }

    public void OnClick_AgitUpgrade()
    {
        if (!MayUpgrade(NextHall is not null)) return;
        var next = NextHall!;
        // The first requirement that fails picks the message: guild grade, then lampstone, then
        // gold. 0 lets the question open.
        var refusal = Guild.guild_grade < next.RequireGuildGrade ? GuildTooSmall
            : Guild.guild_mineral < next.RequireGuildMineral ? TooLittleLampstone
            : next.RequireCostType == eCostType.Gold && RecordHost.Player.GetCostType(eCostType.Gold) < next.RequireCostValue ? TooLittleGold : 0;
        if (refusal > 0)
        {
            Global.UIManager.OpenMsgPopup(refusal);
            return;
        }
        var price = new List<string>();
        if (next is { RequireCostType: eCostType.Gold, RequireCostValue: > 0 }) price.Add(TextExtension.GetText(InGold, $"{next.RequireCostValue:n0}"));
        if (next.RequireGuildMineral > 0) price.Add(TextExtension.GetText(InLampstone, $"{next.RequireGuildMineral:n0}"));
        Global.UIManager.OpenMsgPopup(RaiseHall, null, () => GuildManager.GuildAgitBuy(isDone =>
        {
            // The answer can come after the scene is gone, so its widgets are touched only while
            // it lives.
            if (!isDone || !this) return;
            _agitSelectedGrade = Guild.guild_agit_grade;
            OnAgitTab(false);
        }), next.Grade, string.Join(", ", price));
    }

    private void Describe(AgitGrade selected)
    {
        // Grade 1 takes entry 0 and grade 4 entry 3; grade 6 would give 5 and is held at 3.
        var place = Math.Clamp(selected.Grade - 1, 0, s_views.Length - 1);
        foreach (var (i, picture) in _agit_grade_objects.Index()) picture.SetActive(i == place);
        _grade_text.SetText(HallGrade, selected.Grade);
        _gradeinfo_text.Text = TextExtension.GetMessageText(s_views[place], $"{selected.RequireGuildMineral:n0}");
        if (selected.Grade <= s_benefits.Length) _benefit_text.SetText(s_benefits[place]);
        // The first grade has no forerunner to name. Grade 3 asks for hall grade 2 and, on a
        // second line, for the guild grade in its own row.
        _upgrade_require_text.Text = selected.Grade == 1 ? TextExtension.GetText(NoConditions)
            : $"{TextExtension.GetText(HallGrade, selected.Grade - 1)}\n{TextExtension.GetText(GuildGradeNeeded, selected.RequireGuildGrade)}";
    }
}
