/*
 * Lets the player pair an elite with a place in the hall or a side of the mine. Whichever is
 * tapped first is remembered in the selection fields; the second tap opens a confirmation, and
 * only its callback reloads the elites and redraws the tab. MakeEliteInfoList builds and sorts the
 * list that UpdateGuildEliteList draws, and the selected elite is an index into it, so a new order
 * makes the selection void. Switching tabs clears all selections, which keeps a hall place from
 * being paired on the mine tab.
 */
using Engine.UI;
using TBL.GuildTable;
using UIExtension;

namespace Game;

/// <summary>Where the guild's elites stand: in its hall, and for or against a mine. One chooses an elite and a place, in either order.</summary>
public sealed partial class UIGuildEliteScene : UIScene
{
    private const int OpensAtGrade = 53300040, Free = 942000034;

    /// <summary>Highest grade first, by name, lowest grade first.</summary>
    private static readonly int[] s_orders = [53300060, 53300070, 53300080];

    [Authored] private Toggle _agit_tab = null!;
    [Authored] private Toggle _mine_tab = null!;
    [Authored] private SceneObject _agit_contents_object = null!;
    [Authored] private SceneObject _mine_contents_object = null!;
    [Authored] private DropDown _sort_type_dropdown = null!;
    [Authored] private ScrollView _elitelist_scrollrect = null!;
    [Authored] private Rect _elitelist_transform = null!;
    [Authored] private GuildEliteSlotView[] _elitePositionSlot = [];
    [Authored] private GuildEliteSlotView _attack = null!;
    [Authored] private GuildEliteSlotView _defense = null!;
    [Authored] private SceneObject _mine_selected_message = null!;

    private List<EliteInfo> _eliteInfos = [];
    private int _eliteInfoSortType;
    /// <summary>
    /// A position in _eliteInfos, -1 for none; it means nothing once that list is rebuilt.
    /// </summary>
    private int _selectedEliteInfoIndex = -1;
    /// <summary>
    /// A position in _elitePositionSlot, -1 for none.
    /// </summary>
    private int _selectedAgitPositionIndex = -1;
    /// <summary>
    /// At most one of the two sides is chosen at a time, so EquipMine can be told the side by this
    /// flag alone.
    /// </summary>
    private bool _attackMineEliteSelected;
    private bool _defenseMineEliteSelected;

    /// <summary>
    /// The number is a position in s_orders. Any other leaves the elites as EliteInfo.All gives
    /// them.
    /// </summary>
    public void MakeEliteInfoList(int sortType)
    {
        _eliteInfoSortType = sortType;
        _eliteInfos = EliteInfo.All();
        // Grades 5 and 2 compare as 2 - 5 = -3, which puts the 5 first. Being stable, the sort
        // leaves elites of equal grade in their former order.
        if (sortType == 0) _eliteInfos.SortStably(static (a, b) => b._tblLevel.EliteGrade - a._tblLevel.EliteGrade);
        else if (sortType == 1) _eliteInfos.SortStably(static (a, b) => string.Compare(TextExtension.GetText(a._tblLevel.EliteName), TextExtension.GetText(b._tblLevel.EliteName), StringComparison.CurrentCulture));
        else if (sortType == 2) _eliteInfos.SortStably(static (a, b) => a._tblLevel.EliteGrade - b._tblLevel.EliteGrade);
    }

    public void UpdateGuildEliteList(bool initScroll)
    {
        using (var slots = new PooledRows<UIGuildEliteListSlot>(_elitelist_transform))
            foreach (var (i, elite) in _eliteInfos.Index())
            {
                var slot = slots.Next();
                // A grade of 0 marks an elite that the guild has not won.
                slot.SetEliteInfo(elite._tblLevel.Index, elite._eliteGrade > 0, elite._agitEquippedPosition, elite._isMineAttackEquipped, elite._isMineDefenseEquipped, OnClick_EliteSlot);
                // The mine tab is about fighting strength, the hall tab about gifts. Both calls
                // read the row that SetEliteInfo has just stored.
                if (_mine_tab.IsOn) slot.ShowStatInfo();
                else slot.ShowBuffInfo();
                // Comes after SetEliteInfo, which takes the mark away.
                slot.SetSelected(i == _selectedEliteInfoIndex);
            }
        if (initScroll) _elitelist_scrollrect.VerticalPosition = 1;
    }

    public void OnAgitTab()
    {
        // Before the list is drawn, or it would still mark the elite chosen earlier.
        InitSelected();
        UpdateGuildEliteList(false);
        _agit_contents_object.SetActive(true);
        _mine_contents_object.SetActive(false);
        // How many places the present hall grade opens; without a row for that grade it is 0, and
        // each place without an elite shows as locked.
        var open = Array.Find(AgitGrade.Array_, static row => row.Grade == GuildManager.Tables?.info.guild_agit_grade)?.EliteMax ?? 0;
        var hall = ElitePlaces.Hall;
        for (var i = 0; i < _elitePositionSlot.Length; i++)
        {
            // The copy is needed because the lambdas run after the loop: capturing i itself would
            // make them all report its final value.
            var (place, slot) = (i, _elitePositionSlot[i]);
            // An elite found here is shown before the number of open places is asked. A locked
            // place names the grade with the smallest EliteMax above its position: with maxima 1,
            // 2, 3 and 4 for grades 1 to 4, position 2 opens at grade 3.
            if (FindElite(hall.ElementAtOrDefault(place)) is { } elite) slot.ShowElite(elite._tblLevel, () => OnClick_AgitPosition(place), () => UnEquipAgitPosition(place));
            else if (place < open) slot.ShowEmpty(TextExtension.GetText(Free), () => OnClick_AgitPosition(place));
            else slot.ShowLocked(TextExtension.GetText(OpensAtGrade, AgitGrade.Array_.Where(row => row.EliteMax > place).MinBy(static row => row.EliteMax)?.Grade ?? 0));
        }
    }

    public void OnMineTab()
    {
        InitSelected();
        UpdateGuildEliteList(false);
        _agit_contents_object.SetActive(false);
        _mine_contents_object.SetActive(true);
        ShowSide(_attack, isAttack: true);
        ShowSide(_defense, isAttack: false);
        // InitSelected has cleared only the fields; this also takes the marks off both sides and
        // hides the message.
        UnSelectMine();
    }

    /// <param name="eliteLevelIndex">The row of the elite's grade.</param>
    public void OnClick_EliteSlot(int eliteLevelIndex)
    {
        var index = _eliteInfos.FindIndex(elite => elite._tblLevel.Index == eliteLevelIndex);
        // An elite not won cannot be placed, so a tap on it does nothing.
        if (index < 0 || _eliteInfos[index]._eliteGrade == 0) return;
        // A place or side chosen before completes the pair. Otherwise the elite itself is chosen,
        // or let go if it was chosen already.
        if (_selectedAgitPositionIndex >= 0) EquipAgitPosition(index, _selectedAgitPositionIndex);
        else if (_attackMineEliteSelected || _defenseMineEliteSelected) EquipMine(index, _attackMineEliteSelected);
        else SelectElite(_selectedEliteInfoIndex == index ? -1 : index);
    }

    public void OnClick_AgitPosition(int agitPosition)
    {
        // Settled before EquipAgitPosition, which may clear the chosen elite and so change the
        // answer. A second tap on the same place lets it go.
        var isOver = _selectedEliteInfoIndex >= 0 || _selectedAgitPositionIndex == agitPosition;
        if (_selectedEliteInfoIndex >= 0) EquipAgitPosition(_selectedEliteInfoIndex, agitPosition);
        SelectPlace(isOver ? -1 : agitPosition);
    }

    public void OnClick_MineAttackElite() => OnClick_Mine(isAttack: true);

    public void OnClick_MineDefenseElite() => OnClick_Mine(isAttack: false);

    /// <summary>Who stands there already stays, and the choice is over.</summary>
    public void EquipAgitPosition(int eliteInfoIndex, int agitPositionIndex)
    {
        var elite = _eliteInfos[eliteInfoIndex];
        if (elite._agitEquippedPosition == agitPositionIndex)
        {
            SelectElite(-1);
            SelectPlace(-1);
            return;
        }
        // Nothing is moved here; the popup gets the elite's row, the place and the redraw to run
        // afterwards.
        if (Global.UIManager.OpenUI<UIGuildEliteScene_ConfirmPopup>(false) is { } question) question.SetAgitPosition(elite._tblLevel.Index, agitPositionIndex, RefreshAgit);
    }

    /// <inheritdoc cref="EquipAgitPosition"/>
    public void EquipMine(int eliteInfoIndex, bool isAttack)
    {
        var elite = _eliteInfos[eliteInfoIndex];
        if (isAttack ? elite._isMineAttackEquipped : elite._isMineDefenseEquipped)
        {
            SelectElite(-1);
            UnSelectMine();
            return;
        }
        // As in the hall, the popup asks first and is given RefreshMine to run afterwards.
        if (Global.UIManager.OpenUI<UIGuildEliteScene_ConfirmPopup>(false) is { } question) question.SetMineElite(isAttack, elite._tblLevel.Index, RefreshMine);
    }

    /// <summary>
    /// The whole arrangement of the hall is sent, with 0 in the place to be emptied and the other
    /// places as they were.
    /// </summary>
    public void UnEquipAgitPosition(int agitPositionIndex) =>
        GuildManager.GuildEliteAgitChangePosition(ElitePlaces.HallWith((place, elite) => place == agitPositionIndex ? 0 : elite), _ => RefreshAgit());

    public void UnEquipMine(bool isAttack) => GuildManager.GuildEliteMineChangePosition(isAttack, ElitePlaces.MineWith(0), _ => RefreshMine());

    public void UnSelectMine() => SelectSide(attack: false, defence: false);

    /// <summary>
    /// Resets the fields only; marks already drawn stay until the list, the places or the sides are
    /// drawn again.
    /// </summary>
    public void InitSelected()
    {
        (_selectedEliteInfoIndex, _selectedAgitPositionIndex) = (-1, -1);
        (_attackMineEliteSelected, _defenseMineEliteSelected) = (false, false);
    }

    public void OnBackButton() => Global.UIManager.CloseScene(false, true);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        MakeEliteInfoList(0);
        UpdateGuildEliteList(true);
        _sort_type_dropdown.SetOptions(s_orders.Select(static order => TextExtension.GetText(order)));
        _sort_type_dropdown.SetSilently(0);
        _sort_type_dropdown.OnValueChanged.Set(order =>
        {
            MakeEliteInfoList(order);
            // The new order puts other elites at the old indices, so a kept selection would mark
            // and place the wrong one. The call after it draws once more to bring the list to its
            // top.
            SelectElite(-1);
            UpdateGuildEliteList(true);
        });
        _agit_tab.OnValueChanged.Set(isOn =>
        {
            if (isOn) OnAgitTab();
        });
        _mine_tab.OnValueChanged.Set(isOn =>
        {
            if (isOn) OnMineTab();
        });
        // Comes last, when the list is built and both tab handlers are in place.
        Utility.IsOnForce(_agit_tab, true);
    }

    /// <summary>
    /// Ids below 1 mean nobody, so an empty place finds no elite.
    /// </summary>
    private EliteInfo? FindElite(int id) => id < 1 ? null : _eliteInfos.Find(elite => elite._tblInfo.EliteID == id);

    private void ShowSide(GuildEliteSlotView side, bool isAttack)
    {
        if (FindElite(ElitePlaces.Mine(isAttack).FirstOrDefault()) is { } elite) side.ShowElite(elite._tblLevel, () => OnClick_Mine(isAttack), () => UnEquipMine(isAttack));
        else side.ShowEmpty(TextExtension.GetText(Free), () => OnClick_Mine(isAttack));
    }

    private void OnClick_Mine(bool isAttack)
    {
        // A chosen elite is sent to this side. Without one, a tap on the chosen side lets it go,
        // and a tap on the other side moves the choice there.
        if (_selectedEliteInfoIndex >= 0) EquipMine(_selectedEliteInfoIndex, isAttack);
        else if (isAttack ? _attackMineEliteSelected : _defenseMineEliteSelected) UnSelectMine();
        else SelectSide(isAttack, !isAttack);
    }

    private void SelectElite(int index)
    {
        _selectedEliteInfoIndex = index;
        // The mark is drawn as part of the rows, so the list is drawn again, without moving its
        // scroll position.
        UpdateGuildEliteList(false);
    }

    private void SelectPlace(int index)
    {
        _selectedAgitPositionIndex = index;
        // Goes through all the places, so that the one marked before loses its mark.
        foreach (var (i, slot) in _elitePositionSlot.Index()) slot.SetSelected(i == index);
    }

    private void SelectSide(bool attack, bool defence)
    {
        (_attackMineEliteSelected, _defenseMineEliteSelected) = (attack, defence);
        _attack.SetSelected(attack);
        _defense.SetSelected(defence);
        _mine_selected_message.SetActive(attack || defence);
    }

    private void RefreshAgit() => Refresh(OnAgitTab);

    private void RefreshMine() => Refresh(OnMineTab);

    private void Refresh(Action showTab)
    {
        // The player may have gone meanwhile.
        if (!this) return;
        // The elites carry their own places, so the list is built again before the tab is drawn,
        // in the order chosen last. The tab's method then clears the selections, whose indices may
        // no longer fit.
        MakeEliteInfoList(_eliteInfoSortType);
        showTab();
    }
}
