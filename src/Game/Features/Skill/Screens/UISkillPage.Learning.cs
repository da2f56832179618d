/*
 * Raises a skill by one request to the server and carries the result onward. Raise waits for Ask,
 * lets Follow bring the player in the world up to date, then marks and redraws the page. Active
 * and passive skills share this path and part by source in Ask and Follow.
 */
using DB;
using UIExtension;

namespace Game;

// Learning a skill, or its next level.
public sealed partial class UISkillPage
{
    /// <summary>Seconds in which a second press means the same one.</summary>
    private const float SecondsBetween = 0.5f;

    private int _lastRaised;
    private double _lastRaiseTime;

    public void OnClick_SkillUp() => Raise(_source, Selected).LeaveRunning();

    private async Task Raise(ISkillSource source, int skill)
    {
        // Both fields are set after a success, so a refused request can be repeated at once. If a
        // raise succeeds at 10.0, the same skill is ignored up to and including 10.5, while
        // another skill goes through.
        if (skill == _lastRaised && Clock.GameTime - _lastRaiseTime <= SecondsBetween) return;
        // Read before the request, because Follow needs the old level beside the new one.
        var before = (short)source.HeldLevel(skill);
        if (!await Ask(source, skill)) return;
        Follow(source, skill, before);
        // The page may be destroyed during the wait. Follow has already run by then, as it touches
        // nothing of the page.
        if (!this) return;
        (_lastRaised, _lastRaiseTime) = (skill, Clock.GameTime);
        SlotOf(skill)?.Sparkle();
        _RefreshSkillInfo([]);
        // The player may have selected another skill during the wait; that choice is kept.
        if (skill == Selected) Select(source, skill);
    }

    private static Task<bool> Ask(ISkillSource source, int skill) =>
        source == ISkillSource.Active ? Requests.Ask(server => server.SkillEnchant(skill)) : Requests.Ask(server => server.PassiveEnchant(skill));

    /// <summary>The character in the world knows more now.</summary>
    private static void Follow(ISkillSource source, int skill, short before)
    {
        if (source == ISkillSource.Active)
        {
            if (OwnPlayer.Current is { } player)
            {
                player.Battle.InitAutoSkillInfo();
                // What was gathered for it was gathered for the level before.
                player.Battle.skills.Find(other => other.Info._tblPlayerSkill is { } row && row.PlayerSkillID == skill && row.StackID == skill)?.UseStackPoint();
            }
            // Level 0 before means the skill is newly learnt; higher levels leave the sets alone.
            if (before == 0) AutoSkillSets.Develop(skill);
            Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.SkillLevelUp, 0, "");
        }
        else if (OwnPlayer.Current is { } player)
        {
            player.Stat.UpdatePassiveStat(RecordHost.Player.class_type, skill, before, (short)source.HeldLevel(skill));
            player.Battle.RefreshHealthPoint();
        }
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.SkillPointUpdate);
    }

    /// <summary>The character has risen, or has more or less than before.</summary>
    private void _RefreshSkillInfo(object[] args)
    {
        foreach (var slot in _slotList) slot.Refresh();
        foreach (var details in AllDetails) details.Refresh();
        ShowWhatIsLeft();
    }

    private void ShowWhatIsLeft()
    {
        _points.SetText(PointsText, RecordHost.Player.GetRemainSkillPoint());
        // Dot 0 looks at slots with a Row, later dots at those without.
        for (var i = 0; i < _tabDots.Length; i++) _tabDots[i].Show(_slotList.Exists(slot => slot.Row is null == i > 0 && slot.IsLearnable));
    }
}
