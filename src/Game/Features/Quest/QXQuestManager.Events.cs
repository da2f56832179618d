using System.Collections;
using DB;
using DB.game;
using TBL.ClientOnlyTable;
using TBL.PathInfoTable;
using TBL.Quest;

namespace Game;

// What the player sees between tasks, one after the other. Nobody waits for a window that is gone.
public sealed partial class QXQuestManager
{
    /// <summary>Tests begin without the story's opening; 0 for none.</summary>
    public const string OpeningKey = "GamePlay_Opening";

    /// <summary>The window that tells a new character what it carries.</summary>
    private const int Welcome = 1;

    /// <summary>What comes before the very first task, for a new character, and its welcome.</summary>
    public IEnumerator PlayOpening()
    {
        var player = RecordHost.Player;
        if (Preferences.GetInt(OpeningKey, 1) == 0 || player.tutorial_force.tutorial_id > 0) return Nothing();
        return player.quest is [{ is_new: true, task_index: 0, tbl_questTask: { PreEventID: > 0 } first }] ? DirectEvent(first.PreEventID, 0, Welcome) : Nothing();
    }

    /// <summary>Lets what has ended end, shows the quests as they are now, and lets what is new begin. In a battle only the words wait for its end.</summary>
    private IEnumerator OnEvent(List<t_quest> questList, List<t_quest> prevQuestList)
    {
        while (_postEventList.Count > 0 && !UIQuestQuickWidget.IsInAnyBattle) yield return PlayNext(_postEventList);
        Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick).Live()?.OnQuestInfoChange(questList, prevQuestList);
        while (_postEventList.Count + _preEventList.Count > 0) yield return PlayNext(_postEventList.Count > 0 ? _postEventList : _preEventList);
    }

    /// <summary>Quests also change while something is being shown: nothing else may cover or close that.</summary>
    private object? PlayNext(Queue<(int Event, int Quest)> events)
    {
        if (IsShowing || Global.UIManager.GetUI<UIConversationBox>() || IsPlayerElsewhere) return Wait.EndOfFrame;
        var (what, quest) = events.Dequeue();
        if (!IsFilmOfElsewhere(what)) return _playing = Global.StartRoutine(DirectEvent(what, quest));
        _missed.Add((what, quest));
        return null;
    }

    /// <summary>Its cameras stand where its task leads. Anywhere else they would be in a wall, or below the ground.</summary>
    private static bool IsFilmOfElsewhere(int eventID) =>
        QuestEvent.Map_.GetValueOrDefault(eventID) is { QuestEventType: eQuestEventType.CutScene }
        && Array.Find(QuestTask.Array_, task => task.PreEventID == eventID || task.PostEventID == eventID) is { } task
        && task.TargetZoneID != Global.GameManager.IngameSetting.IngameID;

    private void ShowMissed()
    {
        var films = _missed.FindAll(static film => !IsFilmOfElsewhere(film.Event));
        if (films.Count == 0) return;
        _missed.RemoveAll(films.Contains);
        films.ForEach(_postEventList.Enqueue);
        Global.StartRoutine(OnEvent([], []));
    }

    /// <summary>
    /// The player lies there and may stand up, is on the way to another place, or has left his character for a party's room, which a talk would close. Or
    /// he writes to somebody, or lets the screen rest while his character fights on: it would stand and listen until he comes back. So it would in a
    /// battle, whose end would cut the words off.
    /// </summary>
    private static bool IsPlayerElsewhere =>
        Global.UIManager.IsLoadingProgress() || OwnPlayer.Current is not { Battle.IsDeathState: false } || Input.Writing || PowerSaving.PowerSavingMode
        || UIQuestQuickWidget.IsInAnyBattle;

    /// <param name="windows">What may open after a cut scene.</param>
    private IEnumerator DirectEvent(int eventID, int questID, params int[] windows)
    {
        if (eventID == Completion) return ShowReward(questID);
        if (!QuestEvent.Map_.TryGetValue(eventID, out var happening)) return Nothing();
        switch (happening.QuestEventType)
        {
            case eQuestEventType.CutScene when CutScenePath.Map_.TryGetValue(happening.TypeID, out var scene): return Main.Instance._PlayCutScene(scene, false, windows);
            case eQuestEventType.Conversation: return Talk(happening.TypeID);
            case eQuestEventType.ClientOnlyMovieClipPlay when ClientOnlyMovieClipPlay.Map_.TryGetValue(happening.TypeID, out var film): return Play(film);
            case eQuestEventType.StoryMode:
                Main.Instance.StoryMode(happening.TypeID).LeaveRunning();
                break;
        }
        return Nothing();
    }

    private IEnumerator ShowReward(int questID)
    {
        if (!_rewards.Remove(questID, out var reward) || Global.UIManager.OpenUI<UIQuestCompletePopup>(false) is not { } popup) yield break;
        var isSeen = false;
        popup.Init(questID, reward);
        popup.Show(() => isSeen = true);
        while (!isSeen && popup) yield return Wait.EndOfFrame;
        // A new level may open something. Nobody speaks before the player has read of it, and looked at it if he likes.
        while (Global.UIManager.IsNetworkCommunicationProgress()) yield return Wait.EndOfFrame;
        if (!Global.UIManager.GetUI<UIContentsNotiPopup>()) yield break;
        while (!Global.UIManager.IsWorldInFront) yield return Wait.EndOfFrame;
    }

    private IEnumerator Talk(int conversation)
    {
        var isOver = false;
        OpenConversationBox(conversation, () => isOver = true);
        while (!isOver && Global.UIManager.GetUI<UIConversationBox>()) yield return Wait.EndOfFrame;
    }

    private static IEnumerator Play(ClientOnlyMovieClipPlay film)
    {
        if (Global.UIManager.OpenUIScene<UIVideoScene>() is not { } screen) yield break;
        var isOver = false;
        screen.PlayVideo(film.ClientOnlyMovieClipPlayPath, () => isOver = true);
        while (!isOver && screen) yield return Wait.EndOfFrame;
    }

    private static IEnumerator Nothing()
    {
        yield break;
    }
}
