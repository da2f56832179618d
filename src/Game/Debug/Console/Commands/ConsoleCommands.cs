/*
 * Developer commands for the RTC console: operator visibility, game speed, hiding the character or
 * the interface, the log overlay and a battle test. They reply through Answer and act on shared
 * objects such as Global, Clock and OwnPlayer; where such an object is looked up and found
 * missing, the step is skipped without an error. The visibility requests and the battle test have
 * to wait for replies, so they are left running as tasks after the command returns.
 */
using System.Collections;
using RTC.Base;
using RTC.Core;

namespace Game;

/// <summary>What developers can do from the console.</summary>
public static class ConsoleCommands
{
    private const float FastestTime = 100;

    [Command(Alias = "iv", Usage = "iv", Description = "운영자 인비져블")]
    public static void iv() => SetInvisible(true).LeaveRunning();

    [Command(Alias = "v", Usage = "v", Description = "운영자 비져블")]
    public static void v() => SetInvisible(false).LeaveRunning();

    /// <summary>
    /// Both checks come before the answer, so a refused scale is neither reported nor set. NaN
    /// fails the range pattern as well.
    /// </summary>
    [Command(Alias = "timescale", Usage = "timescale 2", Description = "게임 속도 설정.")]
    public static void timeScale(float scale)
    {
        // Time does not run backwards, and a frame must end.
        if (scale is not (>= 0 and <= FastestTime)) throw new ArgumentOutOfRangeException(nameof(scale), scale, $"0 to {FastestTime}");
        // Only speeds above 1 need the permission: 0.5 passes without it, 2 does not.
        if (scale > 1 && !ConsoleManager.MayHurry) throw new InvalidOperationException("Only game masters may be faster than the others.");
        Answer($"=> 타임 스케일 = {scale}");
        Clock.TimeScale = scale;
    }

    [Command(Alias = "GMHide", Usage = "GMHide", Description = "GM 캐릭터 숨기기.")]
    public static void GMHide()
    {
        Answer("=> GMHide");
        OwnPlayer.Current?.SetForceHide(true);
    }

    [Command(Alias = "GMShow", Usage = "GMShow", Description = "GM 캐릭터 보이기.")]
    public static void GMShow()
    {
        Answer("=> GMShow");
        OwnPlayer.Current?.SetForceHide(false);
    }

    [Command(
        Alias = "FixedParticleLOD", Usage = "FixedParticleLOD (-1:환경설정, 0:최상, 1:중간, 2:최하)", Description = "ParticleLOD 값 고정.")]
    public static void FixedParticleLOD(int lod)
    {
        Answer("=> FixedParticleLOD");
        if (Global.Instance.Live() is { } root) root.FixedParticleLOD = lod;
    }

    [Command(Alias = "hud", Usage = "hud true, hud false", Description = "hud on/off")]
    public static void Hud(bool active)
    {
        Answer("=> hud");
        if (active) Global.UIManager.GetHUD().Live()?.RestoreFromForceHidden();
        else Global.UIManager.GetHUD().Live()?.ForceHide();
    }

    [Command(Alias = "hideui", Usage = "hideui [time in sec]", Description = "hide all ui")]
    public static void HideUI(int second)
    {
        Answer("=> hideui");
        // Without a camera there is nothing to hide, so no routine is started to bring it back.
        if (Global.UIManager.uiCamera is not { } camera) return;
        camera.Enabled = false;
        Global.StartRoutine(ShowUI(second));
    }

    [Command(Alias = "log", Usage = "log true, log false", Description = "로그 오버레이 on/off")]
    public static void ShowLog(bool active)
    {
        Answer("=> log");
        Global.LogManager.Show(active);
    }

    [Command(Alias = "battletest", Usage = "battletest", Description = "전투 테스트 입장.")]
    public static void BattleTest()
    {
        Answer("=> battletest");
        EnterBattleTest().LeaveRunning();
    }

    /// <summary>Shows the interface again after so many real seconds, or when Escape is let go: pressing it means "back" elsewhere.</summary>
    public static IEnumerator ShowUI(int second)
    {
        // Unscaled time runs on at time scale 0, so the interface returns even while the game
        // stands still. With 0 or fewer seconds the loop is skipped.
        var end = Clock.UnscaledTime + second;
        while (Clock.UnscaledTime < end && !Input.WentUp(Key.Escape)) yield return null;
        // Looked up anew, because the camera may have gone during the wait.
        if (Global.UIManager.uiCamera is { } camera) camera.Enabled = true;
    }

    private static async Task SetInvisible(bool isInvisible)
    {
        // When any link of this chain is missing, nothing is sent and nothing is answered.
        if (Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>()?.MultiGameProxy is not { } channel) return;
        var reply = await channel.GMInvisibleRequest(isInvisible);
        Answer($"ret__:{reply.ret__} GMInvisibleRequest");
    }

    private static async Task EnterBattleTest()
    {
        // Disposed on every way out, also when no match comes about or a call throws.
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        // Read before the match is requested, and 1 without an own player; the monsters get this
        // level at the end.
        var level = OwnPlayer.Current?.Stat.level ?? 1;
        if (await Main.Instance.RequestMatchAsync(eWorldType.BattleTest, false, -1, -1, false, -1) is null) return;
        Main.Instance.OnTransitionIngameBattleScene(eWorldType.BattleTest, -1, 0, 0);
        // What is called there is a match for who calls it.
        Global.GameManager.IngameSetting.MonsterLevel = level;
    }

    private static void Answer(string title) => ConsoleLogTypes.LogType(RTConsole.Instance, ConsoleLogTypes.None, title);
}
