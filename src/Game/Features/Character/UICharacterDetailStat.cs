/*
 * Shows one stat of the own character and splits it into base, equipment and other sources.
 * SetStat must come first, because it stores the type that RefreshStat reads and the list that
 * Expand scrolls. RefreshStat can then be called whenever the values change.
 */
using Engine.UI;
using TBL.EnumStat;
using UIExtension;

namespace Game;

/// <summary>A value, and on a press where it comes from.</summary>
public sealed partial class UICharacterDetailStat : UIComponent
{
    private const float BelowOpened = 70;

    [Authored] private UICharacterStat stat = null!;
    [Authored] private Toggle toggleExpand = null!;
    [Authored] private SceneObject objDetailStat = null!;
    [Authored] private TextGraphic txtBaseStatValue = null!;
    [Authored] private TextGraphic txtEquippedStatValue = null!;
    [Authored] private TextGraphic txtEtcStatValue = null!;

    private eStatType _type;
    private ScrollView? _list;

    public void SetStat(eStatType type, ScrollView list)
    {
        (_type, _list) = (type, list);
        toggleExpand.OnValueChanged.Set(Expand);
        // The toggle may already be on, and the details have to agree with it without a change
        // event.
        objDetailStat.SetActive(toggleExpand.IsOn);
        RefreshStat();
    }

    public void RefreshStat()
    {
        stat.SetPlayerCharacterStat(_type);
        if (OwnPlayer.Current is not { Stat: var own } || !Info.Map_.TryGetValue(_type, out var row)) return;
        // Attack, defence and health are scaled by their final ratio, the others by 1. With a
        // ratio of 0.2 and sums of 100 from base and skill, 50 from equipment and 30 from the
        // rest, the parts read 120, 60 and 36. The three filters are disjoint and cover each
        // category once.
        var ratio = 1 + RatioOf(_type) switch { eStatType.None => 0, var share => own.finalStat.GetStatValue(share) };
        txtBaseStatValue.Text = Write(static source => source is StatCategory.Base or StatCategory.Skill);
        txtEquippedStatValue.Text = Write(static source => source == StatCategory.EquipItem);
        txtEtcStatValue.Text = Write(static source => source is not (StatCategory.Base or StatCategory.Skill or StatCategory.EquipItem));

        string Write(Func<StatCategory, bool> isMeant) =>
            row.GetStatValue(ratio * Enum.GetValues<StatCategory>().Where(isMeant).Sum(source => own.GetCategory(source).GetBaseStatValue(_type)));
    }

    private static eStatType RatioOf(eStatType type) => type switch
    {
        eStatType.AttackPower => eStatType.AttackPower_Ratio,
        eStatType.DefensePower => eStatType.DefensePower_Ratio,
        eStatType.Max_Hp => eStatType.Max_Hp_Ratio,
        _ => eStatType.None,
    };

    private void Expand(bool isOpen)
    {
        objDetailStat.SetActive(isOpen);
        if (!isOpen) return;
        // Opening the details changes the layout, so the canvas is updated before the list scrolls
        // to this row.
        Canvas.UpdateAll();
        _list.Live()?.VerticalMoveScroll(Rect, BelowOpened);
    }
}
