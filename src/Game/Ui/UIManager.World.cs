using System.Collections;

namespace Game;

public sealed partial class UIManager
{
    /// <summary>By then the name of the place has been read.</summary>
    private const float SecondsToArrive = 3.5f;

    /// <summary>As this frame began.</summary>
    private bool _wasWorldUncovered = true, _wasScreenFree = true;

    /// <summary>Whether the player may open a screen yet; tells him when not.</summary>
    public bool CheckContents(string contents)
    {
        var rows = TBL.ContentsTable.Contents.Array_;
        var row = Array.Find(rows, row => row.UISubClassName == contents) ?? Array.Find(rows, row => row.UIMainClassName == contents);
        if (row is null || ContentsOpenManager.GetContentsOpenStatus(row.ID) != ContentsOpenStatus.NotOpen) return true;
        ContentsOpenManager.ShowContentsNotOpenPopup(row.ID);
        return false;
    }

    /// <summary>Brings back the music of the level, unless a boss is being fought.</summary>
    public void PlayInGameBGM()
    {
        if (FindGame() is { } game && (game is not BattleGameManager battle || battle.EnemyBossCharacter == null)) game.PlayBGM();
    }

    /// <summary>Saves drawing a world that a loading screen hides.</summary>
    internal static void SwitchWorldCamera(bool on)
    {
        if (Global.IsInGame && FindRig()?.Camera.Live() is { } camera) camera.Enabled = on;
    }

    /// <summary>A window may hide what is shown over the world.</summary>
    public bool IsWindowOpen => TopWindow != null;

    /// <summary>
    /// Whether the player sees the world with nothing open over it, so that keys mean what its page says. The press that closes a window was meant
    /// for that alone.
    /// </summary>
    public bool IsWorldInFront => _wasWorldUncovered && IsWorldUncovered;

    /// <summary>As <see cref="IsWorldInFront"/>, for what was held down before.</summary>
    internal bool IsWorldUncovered => GetCurScene() is null or UIIngameScene && IsScreenFree;

    /// <summary>Nothing lies over the present screen but what stands beside it.</summary>
    private bool IsScreenFree => !IsPowerSaving && !IsAsking && !IsNetworkCommunicationProgress() && !Input.Writing
        && !WidgetDatasInScene.Exists(static window => window && window.IsAllowBackButton && !window.LeavesWorldInUse);

    /// <summary>As <see cref="IsWorldInFront"/>, for the room in which a party gathers.</summary>
    public bool IsRoomInFront(UIBaseLobbyScene room) => GetCurScene() == room && _wasScreenFree && IsScreenFree;

    /// <summary>Somebody speaks to the player, teaches or tells him something: until that is over he cannot mind his character.</summary>
    public bool IsPlayerAddressed => _enforceTutorial || CutSceneTimeline.IsInFilm || WidgetDatasInScene.Exists(static window =>
        window is UIConversationBox or UIContentsTutorialWidget or UIContentsNotiPopup or UIQuestCompletePopup or UICutScenePopup or UIVideoScene or UIEventNotiPopup && window);

    /// <summary>Tells something in passing once the player has left this world and can read it in the next.</summary>
    public static void TellOnArrival(int message, params object[] values)
    {
        Global.StartRoutine(Wait(Level.Instance.Live()), Global.Instance);

        IEnumerator Wait(Level? left)
        {
            // A party's room lies over the world from which it has come back.
            while (left && Global.UIManager.GetCurScene() is not (UIDungeonLobbyScene or UIRaidLobbyScene) || Global.IsTransitionScene) yield return null;
            yield return Engine.Wait.Seconds(SecondsToArrive);
            // Nobody reads it over somebody's face, nor two things at once.
            while (Global.UIManager.IsPlayerAddressed || Global.UIManager.HasMsgPopup || Global.QuestManager.IsTelling) yield return null;
            Global.UIManager.OpenMsgPopup(message, null, null, values);
        }
    }

    /// <summary>Whether keys are meant for this window.</summary>
    public bool IsInFront(UIWidget window) => TopWindow == window && !IsAsking && !IsPowerSaving;

    /// <summary>Lets the world's camera draw, or nothing of it behind a screen that hides it anyway.</summary>
    private static void ShowWorld(bool shown)
    {
        if (FindRig() is { } rig && rig.Camera.Live() is { } camera) camera.Layers = shown ? rig.DefaultCullingMask : 0;
    }

    /// <summary>None outside a level.</summary>
    private static BaseGameManager? FindGame() => Level.Instance.Live()?.GetGameMgr<BaseGameManager>();

    private static QXCameraMan? FindRig() => FindGame()?.CameraMan.Live();
}
