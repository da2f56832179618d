/*
 * Draws one elite as a row of the list and reports a tap on it. SetEliteInfo has to come first: it
 * stores the row index that the tap hands back and that Described starts from. Then either
 * ShowBuffInfo or ShowStatInfo fills the lower half, one hiding the other. Progress is reckoned
 * from the guild's elite records, names and gifts from the tables.
 */
using System.Numerics;
using Engine.UI;
using TBL.GuildTable;
using TBL.MonsterLevelTable;
using UIExtension;
using BuffRow = TBL.Buff.BuffInfo;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>One elite in a list: its grade, how far it has come, where it stands, and what it gives or can.</summary>
public sealed partial class UIGuildEliteListSlot : UIComponent
{
    private const int NameWithGrade = 700600, FullyGrown = 110268, AtRest = 53300100, NotWon = 53300110;

    [Authored] private TextGraphic _level_name_text = null!;
    [Authored] private Image _exp_slider = null!;
    [Authored] private TextGraphic _exp_pct_text = null!;
    [Authored] private Image _icon_image = null!;
    [Authored] private TextGraphic _status_text = null!;
    [Authored] private SceneObject _status_icon = null!;
    [Authored] private SceneObject _buffinfo_object = null!;
    [Authored] private TextGraphic _buff_desc01_text = null!;
    [Authored] private TextGraphic _buff_desc02_text = null!;
    [Authored] private SceneObject _statinfo_object = null!;
    [Authored] private TextGraphic _stat_desc01_text = null!;
    [Authored] private TextGraphic _stat_desc02_text = null!;
    [Authored] private TextGraphic _stat_desc03_text = null!;
    [Authored] private SceneObject _isHaving_object = null!;
    [Authored] private SceneObject _isSelected_object = null!;
    [Authored] private Button _elite_btn = null!;

    /// <summary>
    /// The index of a row in EliteLevel, which stands for an elite at one grade, not the elite's
    /// own id.
    /// </summary>
    private int _eliteLevelTblId;
    private Action<int>? _onClickEvent;

    /// <summary>What the guild has not won yet is described by its first grade.</summary>
    private EliteLevel? Described =>
        EliteLevel.Map_.GetValueOrDefault(_eliteLevelTblId) is not { } level ? null : level.EliteGrade > 0 ? level : EliteInfo.LevelOf(level.EliteID, 1) ?? level;

    public static string NameOf(EliteLevel level) => TextExtension.GetText(NameWithGrade, level.EliteGrade, TextExtension.GetText(level.EliteName));

    /// <summary>What it does for whoever greets it, in words.</summary>
    public static string[] GiftsOf(EliteLevel level) =>
        level.GreetingBuffGroupID > 0 ? Array.ConvertAll(Array.FindAll(BuffRow.Array_, row => row.GroupID == level.GreetingBuffGroupID), Describe) : [];

    /// <summary>
    /// The index must have a row in EliteLevel, or the lookup throws. A hall position below 0 means
    /// that the elite has no place in the hall.
    /// </summary>
    public void SetEliteInfo(int eliteLevelTblId, bool isHaving, int agitEquippedPosition, bool isMineAttackEquipped, bool isMineDefenseEquipped, Action<int> onClickEvent)
    {
        (_eliteLevelTblId, _onClickEvent) = (eliteLevelTblId, onClickEvent);
        var level = EliteLevel.Map_[eliteLevelTblId];
        _level_name_text.Text = NameOf(level);
        _icon_image.Sprite = Global.UIManager.GetIconSprite(level.BossImageName, true);
        var grown = Grown(level);
        _exp_slider.FillAmount = grown;
        // The exact comparison holds because Grown returns 1 itself or clamps to it. A value of
        // 0.4567 reads 45.67%.
        _exp_pct_text.Text = grown == 1 ? TextExtension.GetText(FullyGrown) : $"{grown * 100:f2}%";
        // 0 stands for no place, and the text below then tells an elite at rest from one not won.
        var place = agitEquippedPosition >= 0 || isMineAttackEquipped || isMineDefenseEquipped ? ElitePlaces.TextOf(level.EliteID) : 0;
        _status_icon.SetActive(place > 0);
        _status_text.Text = place > 0 ? TextExtension.GetText(place) : isHaving ? $"<color=sky>{TextExtension.GetText(AtRest)}</color>" : $"<color=quiet>{TextExtension.GetText(NotWon)}</color>";
        // Clears any mark, so SetSelected has to be called after this method.
        _isSelected_object.SetActive(false);
        // Active for an elite that the guild does not have, inactive for one it has.
        _isHaving_object.SetActive(!isHaving);
        _elite_btn.OnClick.Set(OnClick_Slot);
    }

    /// <summary>
    /// There is room for two gifts. A missing one leaves its text empty, and the second line is
    /// hidden unless there are at least two.
    /// </summary>
    public void ShowBuffInfo()
    {
        ShowDetails(buffs: true);
        var gifts = Described is { } level ? GiftsOf(level) : [];
        _buff_desc01_text.Text = gifts.ElementAtOrDefault(0) ?? "";
        _buff_desc02_text.Text = gifts.ElementAtOrDefault(1) ?? "";
        _buff_desc02_text.Show(gifts.Length > 1);
    }

    public void ShowStatInfo()
    {
        ShowDetails(buffs: false);
        if (Described is not { } level || !MonsterRow.Map_.TryGetValue(level.MonsterID, out var monster) || !MonsterType.Map_.TryGetValue(monster.MonsterType_ID, out var type)
            || !MonsterBaseLevel.Map_.TryGetValue((short)level.MonsterLevel, out var basis)) return;
        // Each figure is the monster type's rate times the base value for the level, with the
        // fraction cut off: a rate of 1.5 on a base of 1001 gives 1501.5 and shows 1501, grouped
        // as the culture does.
        _stat_desc01_text.Text = $"{(int)(type.HPRate * basis.HP):N0}";
        _stat_desc02_text.Text = $"{(int)(type.AttackPowerRate * basis.AttackPower):N0}";
        _stat_desc03_text.Text = $"{(int)(type.DefensePowerRate * basis.DefensePower):N0}";
    }

    public void SetSelected(bool isEnable) => _isSelected_object.SetActive(isEnable);

    public void OnClick_Slot() => _onClickEvent?.Invoke(_eliteLevelTblId);

    /// <summary>
    /// Vector3.Zero stands in when there is no button to measure.
    /// </summary>
    public Vector3 GetBtnPosition() => _elite_btn ? _elite_btn.Transform.Position : Vector3.Zero;

    /// <summary>From one grade to the next, 0 to 1.</summary>
    private static float Grown(EliteLevel level)
    {
        // An elite missing from the guild's records has made no progress.
        if (GuildManager.Tables?.guild_elite_list?.Find(elite => elite.elite_id == level.EliteID) is not { } won) return 0;
        // The span ends where the next grade begins, or at the row's own ExpMax when there is no
        // next grade.
        var end = EliteInfo.LevelOf(level.EliteID, level.EliteGrade + 1)?.ExpMin ?? level.ExpMax;
        // From 100 to 300, an experience of 150 gives 50 / 200 = 0.25. The cast comes before the
        // division so that the fraction survives, and a span of zero or less counts as complete
        // instead of being divided by.
        return end > level.ExpMin ? Math.Clamp((float)(won.elite_exp - level.ExpMin) / (end - level.ExpMin), 0, 1) : 1;
    }

    private static string Describe(BuffRow buff)
    {
        // Holds only if the list has a first entry other than None; a null or empty list falls
        // through. Such a buff shows its first stat value, another one its active value if it has
        // an active type, and the rest their bare text.
        if (buff.StatType is [not eStatType.None, ..]) return TextExtension.GetText(buff.Desc, buff.StatValue.FirstOrDefault());
        return buff.ActiveBuffType != eActiveBuffType.None ? TextExtension.GetText(buff.Desc, buff.ActiveBuffValue) : TextExtension.GetText(buff.Desc);
    }

    private void ShowDetails(bool buffs)
    {
        _buffinfo_object.SetActive(buffs);
        _statinfo_object.SetActive(!buffs);
    }
}
