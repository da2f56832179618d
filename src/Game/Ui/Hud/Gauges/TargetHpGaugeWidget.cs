/*
 * Writes name, level, colours and sign once when the target is set, and health in each late frame.
 * The level's look comes from GetLevelGapInfo, or from s_plain when no entry fits, and is not
 * worked out again until the target changes. Health text and front bar move only when the share
 * differs from _shownShare, while the delayed bar closes its gap frame by frame.
 */
using Engine.UI;
using MultiGame;
using TBL.PlayerTable;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>The target's panel: its name and level in the colour of the danger, and its health in percent.</summary>
public partial class TargetHpGaugeWidget : HpGaugeWidget
{
    private const float Nearly = 0.01f;

    /// <summary>Shares of the gap that close in a second.</summary>
    private const float DelaySpeed = 3;

    private static readonly LevelGapInfo s_plain = new();

    [Authored] private Slider? hpGaugeSlider;

    /// <summary>Comes after with what was lost.</summary>
    [Authored] private Slider? hpGaugeDelaySlider;
    [Authored] private TextGraphic? hpPercent;
    [Authored] private Image? attributeImg;
    [Authored] private TextGraphic? level;

    /// <summary>
    /// No share can equal -1, as HealthShare gives 0 to 1, so this value forces the next write.
    /// </summary>
    private float _shownShare = -1;

    /// <summary>Only who is whole reads 100, and only who is dead 0.</summary>
    public static int PercentOf(float share) => (int)(share > 0.99f ? MathF.Floor(share * 100) : MathF.Ceiling(share * 100));

    protected override void InitTargetCharacterInfo()
    {
        if (TargetCharacter.Live() is not { } target) return;
        var style = GetLevelGapInfo() ?? s_plain;
        Write(displayNameLabel, Engine.Text.Markup.Plain(target.displayName ?? ""));
        Write(level, StringUtil.Format(Global.DataManager.LevelStringFormatWithArgument1(), style.showLevel ? target.Stat.level : "?"));
        if (displayNameLabel) displayNameLabel.Color = style.color;
        if (level) level.Color = style.color;
        _shownShare = -1;
        // Starts level with the new target's health, so that the gap of the previous target is not
        // played out.
        if (hpGaugeDelaySlider) hpGaugeDelaySlider.Value = Gauges.HealthShare(target.Battle);
        if (target._objectType == eObjectType.MONSTER)
        {
            if (!MonsterRow.Map_.TryGetValue(target.tableIDX, out var monster) || !TBL.MonsterLevelTable.MonsterType.Map_.ContainsKey(monster.MonsterType_ID)) return;
            ShowSign(style.icon.Live());
        }
        else if (target._objectType == eObjectType.PLAYER)
        {
            var row = Array.Find(Character.Array_, row => row.ClassType == target.characterClass);
            ShowSign(row is null ? null : Global.UIManager.GetIconSprite(row.ClassSmallIcon, true));
        }
        UpdateShield();
    }

    protected override void UpdateForTargetCharacter(Commander target, CharacterBattle battle)
    {
        var share = Gauges.HealthShare(battle);
        if (share != _shownShare)
        {
            _shownShare = share;
            // PercentOf rounds away from both ends: 0.995 reads 99, and 0.001 reads 1.
            Write(hpPercent, NumberTexts.OfPercent(PercentOf(share)));
            if (hpGaugeSlider) hpGaugeSlider.Value = share;
        }
        if (hpGaugeDelaySlider == null || hpGaugeDelaySlider.Value == share) return;
        var gap = share - hpGaugeDelaySlider.Value;
        // A frame of 0.1 seconds closes 0.3 of the gap, so from 1 towards 0.5 the bar goes to
        // 0.85. The limit of 1 keeps frames longer than a third of a second from overshooting.
        hpGaugeDelaySlider.Value = MathF.Abs(gap) > Nearly ? hpGaugeDelaySlider.Value + gap * MathF.Min(1, Clock.Delta * DelaySpeed) : share;
    }

    private void ShowSign(Sprite? sign)
    {
        if (attributeImg == null) return;
        attributeImg.Sprite = sign;
        attributeImg.Owner.SetActive(sign != null);
    }
}
