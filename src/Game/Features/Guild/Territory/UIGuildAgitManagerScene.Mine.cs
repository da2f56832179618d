/*
 * Fills the mine tab and leads through opening or raising the mine, in the same steps as the
 * hall's tab: draw, select, ask, send, draw again. The selected grade is described, while the
 * price belongs to NextMine. The mine also depends on the hall, whose grade is checked before the
 * means to pay.
 */
using DB;
using Engine.UI;
using TBL.GuildTable;
using TBL.PropTable;
using UIExtension;

namespace Game;

public sealed partial class UIGuildAgitManagerScene
{
    private const int MineGrade = 53000640, HallNeeded = 53000630, MineDeposits = 53000650, MineView = 22000040, MineInGold = 53000690, MineInPearls = 53000700;
    private const int RaiseMine = 5000420, HallTooSmall = 123222;

    [Authored] private TextGraphic[] _mine_info_text = [];

    private int _mineSelectedGrade = -1;

    /// <summary>
    /// A mine at grade 0 gets row 1; null means that no row follows the present grade.
    /// </summary>
    private static MineInfo? NextMine => MineInfo.Map_.GetValueOrDefault((short)(Guild.guild_mine_grade + 1));

    public void OnMineTab(bool initScroll)
    {
        ShowTab(isMine: true);
        ShowGrades(MineInfo.Array_.Select(static row => row.Grade), MineGrade, Guild.guild_mine_grade, _mineSelectedGrade, OnClick_MineSlot, initScroll);
        if (Array.Find(MineInfo.Array_, row => row.Grade == _mineSelectedGrade) is { } selected) Describe(selected);
        _upgrade_btn.Offer(NextMine is not null, OnClick_MineUpgrade);
        // Kept apart from the drawing so that RestoreFromForceHidden can judge the price again
        // without rebuilding the list.
        SetMineUpgradeCostValue();
    }

    public void OnClick_MineSlot(int grade)
    {
        _mineSelectedGrade = grade;
        OnMineTab(false);
    }

    public void OnClick_MineUpgrade()
    {
        if (!MayUpgrade(NextMine is not null)) return;
        var next = NextMine!;
        if (Guild.guild_agit_grade < next.RequireAgitGrade)
        {
            Global.UIManager.OpenMsgPopup(HallTooSmall);
            return;
        }
        // When CanPay says no, the press ends here and no question opens.
        if (!ShopUtility.CanPay(next.RequireCostType, next.RequireCostValue)) return;
        // A currency other than these two gives 0, which leaves the price in the question empty.
        var text = next.RequireCostType switch
        {
            eCostType.Cash => MineInPearls,
            eCostType.Gold => MineInGold,
            _ => 0,
        };
        Global.UIManager.OpenMsgPopup(RaiseMine, null, () => GuildManager.GuildMineOpen(isDone =>
        {
            if (!isDone || !this) return;
            // Held at 1 or more, because ShowGrades makes no row for grade 0.
            _mineSelectedGrade = Math.Max(1, (int)Guild.guild_mine_grade);
            OnMineTab(false);
        }), next.Grade, text > 0 ? TextExtension.GetText(text, $"{next.RequireCostValue:n0}") : "");
    }

    public void SetMineUpgradeCostValue()
    {
        if (NextMine is not { } next) return;
        ShowCost(next.RequireCostValue > 0 ? $"{next.RequireCostType}" : "", next.RequireCostValue, RecordHost.Player.CheckPlayerGoods(next.RequireCostType, next.RequireCostValue));
    }

    private void Describe(MineInfo selected)
    {
        // The same index pairs a deposit with its quantity. A line without a deposit, or whose
        // rows are missing, is emptied so that nothing of the grade shown before remains: two
        // deposits on three lines leave the third blank.
        for (var i = 0; i < _mine_info_text.Length; i++)
            _mine_info_text[i].Text = i < selected.DepositInfoID.Length && DepositInfo.Map_.TryGetValue(selected.DepositInfoID[i], out var deposit) && Prop.Map_.TryGetValue(deposit.PropID, out var prop)
                ? $"{TextExtension.GetText(prop.Name)} x {selected.LDSpawnRandomQuantity.ElementAtOrDefault(i)}" : "";
        _grade_text.SetText(MineGrade, selected.Grade);
        _gradeinfo_text.Text = TextExtension.GetMessageText(MineView);
        // A list with fewer than three quantities yields defaults here instead of throwing.
        _benefit_text.SetText(MineDeposits, selected.LDSpawnRandomQuantity.ElementAtOrDefault(0), selected.LDSpawnRandomQuantity.ElementAtOrDefault(1), selected.LDSpawnRandomQuantity.ElementAtOrDefault(2));
        // The hall's grade is named for each mine grade; the mine's previous grade only from the
        // second on, so grade 3 also names grade 2.
        _upgrade_require_text.Text = TextExtension.GetText(HallNeeded, selected.RequireAgitGrade) + (selected.Grade == 1 ? "" : $"\n{TextExtension.GetText(MineGrade, selected.Grade - 1)}");
    }
}
