/*
 * Compares the rewards that wait now with those known from the last look, and puts a notice on the
 * HUD for each new one. Events just set a flag; OnFrame acts on it once the world is in front and
 * nothing loads. The two lists are held in Told, outside this component, and OnStarted has to fill
 * Known before the first Tell reads it.
 */
using DB;
using TBL.AchievementTable;
using TBL.Mission;
using UIExtension;
using static Game.QXEventTriggerType;

namespace Game;

/// <summary>
/// Tells over the world when a mission or an achievement is done, and its reward waits. Whoever is on a page or on his way into the next world
/// hears of it afterwards.
/// </summary>
public sealed partial class MissionNews : Component
{
    private const int MissionDone = 914000001, AchievementDone = 914000002;

    /// <summary>
    /// Starts set, so the first free frame looks even if no event came, and finds what was
    /// completed before this component listened.
    /// </summary>
    private bool _isDue = true;

    protected override void OnStarted()
    {
        // What has waited since the last time is no news.
        if (InPlay.Of<Told>() is { Known: null } told) Look(told.Known = []);
        Listen(true);
    }

    protected override void OnFrame()
    {
        // The flag stays set while the player is elsewhere, so news is put off and not lost.
        // Several events in that time lead to a single look.
        if (!_isDue || !Global.UIManager.IsWorldInFront || Global.UIManager.IsLoadingProgress()) return;
        _isDue = false;
        Tell(InPlay.Of<Told>());
    }

    protected override void OnDestroyed() => Listen(false);

    private void Listen(bool on)
    {
        if (Global.EventTriggerManager is not { } bus) return;
        bus.Hear(on, MissionInfoChange, OnNews);
        bus.Hear(on, AchievementChange, OnNews);
    }

    private void OnNews(object[] args) => _isDue = true;

    private static void Tell(Told told)
    {
        // Look clears the list first, so the old entries left in it by the swap below do no harm.
        Look(told.Waiting);
        foreach (var news in told.Waiting)
            if (!told.Known!.Contains(news)) Global.UIManager.FindChildHUD<UIQuestNotice>(eHUDName.QuestNotice).Live()?.OnNotice(news.Write());
        (told.Known, told.Waiting) = (told.Waiting, told.Known!);
    }

    private static void Look(List<News> found)
    {
        found.Clear();
        // The level picks the name of the step; a step without a name is passed over.
        foreach (var held in RecordHost.Player.achievement)
            if (held is { is_completed: true, is_reward: false } && Achievement.Map_.GetValueOrDefault(held.achievement_id)?.AchievementName.ElementAtOrDefault(held.level) is { } name)
                found.Add(new News(AchievementDone, name));
        // Achievements are already collected here, so they are told even while the missions are
        // still closed.
        if (ContentsOpenManager.GetContentsOpenStatus(nameof(UIMissionPage), saveInfo: false) == ContentsOpenStatus.NotOpen) return;
        var missions = RecordHost.Player.mission_info;
        // One index serves the daily, weekly and repeated arrays, which must be at least as long
        // as the daily one.
        for (var slot = 0; slot < missions.daily_mission_list_id.Length; slot++)
        {
            if (DailyMissionList.Map_.TryGetValue(missions.daily_mission_list_id[slot], out var daily))
                AddMission(missions.is_reward_daily[slot], missions.daily_mission_progress_count[slot], daily.Quantity, daily.MissionDescription);
            if (WeeklyMission.Map_.TryGetValue(missions.weekly_mission_id[slot], out var weekly))
                AddMission(missions.is_reward_weekly[slot], missions.weekly_mission_progress_count[slot], weekly.Quantity, weekly.MissionDescription);
            if (RepeatMissionList.Map_.TryGetValue(missions.repeat_mission_list_id[slot], out var repeated))
                AddMission(missions.is_reward_repeat[slot], missions.repeat_mission_progress_count[slot], repeated.Quantity, repeated.MissionDescription);
        }

        void AddMission(bool isClaimed, int count, int goal, int description)
        {
            // With a goal of 10, a count of 10 is news until the reward is claimed; 9 is not.
            if (!isClaimed && count >= goal) found.Add(new News(MissionDone, description, goal));
        }
    }

    private sealed class Told
    {
        /// <summary>None before the character's first world.</summary>
        public List<News>? Known { get; set; }

        public List<News> Waiting { get; set; } = [];
    }

    /// <summary>
    /// Compared by value, which lets Contains recognise the same news in the lists of two separate
    /// looks.
    /// </summary>
    private readonly record struct News(int Frame, int Text, int Quantity = 0)
    {
        public string Write() => TextExtension.GetText(Frame, TextExtension.GetText(Text, Quantity));
    }
}
