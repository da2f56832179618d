using DB;
using Engine.UI;

namespace Game;

/// <summary>All levels of a skill on one way. Tapping one shows what it adds and takes.</summary>
public sealed partial class UISkillLevelInfo : UIComponent
{
    [Authored] private Rect _way = null!;

    /// <summary>As far as the character has come, or is old enough to come now.</summary>
    [Authored] private Image _gone = null!;
    [Authored] private Transform _cells = null!;

    internal void Show(ISkillSource source, int skill, Action<int> onTap)
    {
        var most = source.MostLevel(skill);
        Owner.SetActive(most > 1);
        if (most < 2) return;
        using (var cells = new PooledRows<UISkillLevelSlotContainer>(_cells))
            for (var level = 1; level <= most; level++) cells.Next().Fill(source, skill, level, onTap);
        // The way ends in the middles of the first and the last level.
        _way.AnchorMin = _way.AnchorMin with { X = 0.5f / most };
        _way.AnchorMax = _way.AnchorMax with { X = 1 - 0.5f / most };
        var next = source.NextLevel(skill);
        var reached = source.StepOf(skill, next) is { } step && step.LearnLevel <= RecordHost.Player.character.level ? next : source.HeldLevel(skill);
        _gone.FillAmount = (Math.Max(1, reached) - 1f) / (most - 1);
    }

    public void Choose(int level)
    {
        foreach (var cell in _cells.Owner.GetComponentsInChildren<UISkillLevelSlotContainer>(includeInactive: true)) cell.Choose(level);
    }
}
