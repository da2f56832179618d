/*
 * Holds what the hall tab and the mine tab share: the widgets, the guild's record, the list of
 * grades, the price line and the check before an upgrade. Opening sets both selections and the
 * normal price colour, then wires the tabs and draws the hall. From then on each tab redraws
 * itself when it is switched on, tapped or upgraded, while a change of the guild's info renews
 * only the lampstone count.
 */
using DB.game.guild;
using Engine.UI;
using TBL.GuildTable;
using UIExtension;

namespace Game;

/// <summary>The grades of the guildhall and of its mine: what each brings, and what the next one costs.</summary>
public sealed partial class UIGuildAgitManagerScene : UIScene
{
    private const int OnlyMaster = 123117, NoHigherGrade = 123118;

    [Authored] private TextGraphic _grade_text = null!;
    [Authored] private TextGraphic _gradeinfo_text = null!;
    [Authored] private TextGraphic _benefit_text = null!;
    [Authored] private TextGraphic _upgrade_require_text = null!;
    [Authored] private Button _upgrade_btn = null!;
    [Authored] private TextGraphic _upgrade_costtype_text = null!;
    [Authored] private TextGraphic _upgrade_costvalue_text = null!;
    [Authored] private SceneObject _agit_contents_object = null!;
    [Authored] private SceneObject _mine_contents_object = null!;
    [Authored] private Toggle _agit_tab = null!;
    [Authored] private Toggle _mine_tab = null!;
    [Authored] private ScrollView _grade_scrollrect = null!;
    [Authored] private Rect _grade_list_transform = null!;
    [Authored] private TextGraphic? _txtGuildGoodsValue;

    /// <summary>
    /// The price text's own colour, read at opening so that ShowCost can return to it after showing
    /// a debt.
    /// </summary>
    private Color _defaultCostColor = Color.White;

    /// <summary>
    /// Without loaded guild tables this is a fresh blank record at each call, so readers need no
    /// null check, but anything written to it would be lost.
    /// </summary>
    private static t_guild_info Guild => GuildManager.Tables?.info ?? new t_guild_info();

    /// <summary>
    /// Grade 3 gives UIT_Agit_Grade03; outside 1 to 4 the name is empty.
    /// </summary>
    public static string GetGradeIconName(int grade) => grade is >= 1 and <= 4 ? $"UIT_Agit_Grade{grade:D2}" : "";

    public void RefreshGuildGoods()
    {
        if (_txtGuildGoodsValue) _txtGuildGoodsValue.Text = $"{Guild.guild_mineral:n0}";
    }

    public void OnGuildInfoChange(object[] args) => RefreshGuildGoods();

    /// <summary>The player may have bought what was missing.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        // On the mine tab only the price is judged again; the hall works its price out inside
        // OnAgitTab, so that tab is redrawn whole.
        if (_mine_tab.IsOn) SetMineUpgradeCostValue();
        else OnAgitTab(false);
    }

    public void OnBackButton() => Global.UIManager.CloseScene(true, true);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        (_agitSelectedGrade, _mineSelectedGrade) = (Math.Max(1, (int)Guild.guild_agit_grade), Math.Max(1, (int)Guild.guild_mine_grade));
        // Read before OnAgitTab runs below, since ShowCost may paint this text in the debt colour,
        // which would then pass for the normal one.
        _defaultCostColor = _upgrade_costvalue_text.Color;
        _agit_tab.OnValueChanged.Set(isOn =>
        {
            if (isOn) OnAgitTab(false);
        });
        _mine_tab.OnValueChanged.Set(isOn =>
        {
            if (isOn) OnMineTab(false);
        });
        _agit_tab.IsOn = true;
        // The tab's handler passes false, so this call is the one that brings the list to its top.
        OnAgitTab(true);
        RefreshGuildGoods();
        // OnCloseComplete detaches the same method; without that the manager would go on calling a
        // closed scene.
        Global.EventTriggerManager.AddListener(OnGuildInfoChange, QXEventTriggerType.GuildInfoChange);
    }

    protected override void OnCloseComplete()
    {
        Global.EventTriggerManager.DetachListener(OnGuildInfoChange, QXEventTriggerType.GuildInfoChange);
        base.OnCloseComplete();
    }

    private void ShowTab(bool isMine)
    {
        _agit_contents_object.SetActive(!isMine);
        _mine_contents_object.SetActive(isMine);
    }

    private void ShowGrades(IEnumerable<short> grades, int text, int current, int selected, Action<int> onTap, bool initScroll)
    {
        // Rows are made only for grades above 0. The block ends, and the rows are disposed of,
        // before the scroll position is set.
        using (var rows = new PooledRows<GuildGradeRow>(_grade_list_transform))
            foreach (var grade in grades)
                if (grade > 0) rows.Next().Show(TextExtension.GetText(text, grade), grade, current, selected, onTap);
        if (initScroll) _grade_scrollrect.VerticalPosition = 1;
    }

    /// <summary>
    /// An empty icon and a value of 0 each blank their text, so a free upgrade clears the line. The
    /// colour is set at each call, or a debt's colour would stay on the next price.
    /// </summary>
    private void ShowCost(string icon, int value, bool canPay)
    {
        _upgrade_costtype_text.Text = icon.Length > 0 ? $"<sprite=\"Currency\" name=\"{icon}\">" : "";
        _upgrade_costvalue_text.Text = value > 0 ? $"{value:N0}" : "";
        _upgrade_costvalue_text.Color = canPay ? _defaultCostColor : Palette.Debt;
    }

    /// <summary>Whether the master himself asks, and for a grade that there is; if not, he is told.</summary>
    private static bool MayUpgrade(bool isThere)
    {
        // Being master is judged first: a plain member at the last grade hears OnlyMaster, not
        // NoHigherGrade. Callers rely on true meaning that the next row exists.
        if (GuildManager.IsGuildMaster() && isThere) return true;
        Global.UIManager.OpenMsgPopup(GuildManager.IsGuildMaster() ? NoHigherGrade : OnlyMaster);
        return false;
    }
}
