using System.Collections;

namespace Game;

public partial class BaseGameManager
{
    private const int AnyText = 9900000;

    /// <summary>The first half of the start: what is loaded beforehand, and the own character.</summary>
    public virtual IEnumerator OnGameStart()
    {
        PreloadAsset();
        if (GuardianUtil.IsValidGameMode_ChangeGuardian())
            Global.UIManager.RehearseAhead("UI_New/Guardian/UIGuardianScene", "UI_New/Guardian/UIGuardianInfoWidget", "Prefabs/Stages/GuardianStage");
        Network?.SetMyPlayerInfo();
        CreatePlayerCommander();
        PlayBGM();
        Ingame.TextEffectManager.Live()?.Preload();
        Owner.AddComponent<PowerSaving>();
        Owner.AddComponent<Listening>();
        yield break;
    }

    /// <summary>The second half: tells the channel that the scene stands, fills the world with what is in it and lets the player see it.</summary>
    public virtual IEnumerator OnGameStartFinal()
    {
        Global.UIManager.OnNetworkCommunicationProgress(true, true);
        Global.GameManager.ForceGCCollect();
        if (Network is { } network) yield return network.ImplSendLoadingProgressComplete(1);
        IsChannelLoadingComplete = true;
        Global.UIManager.OnNetworkCommunicationProgress(false, true);
        IsStopAllAction = false;
        SetActiveIngameControl(true);
        CreateCharacters();
        ShowZoneSign();
        if (Ingame.World.StopsGathering) Global.AutoInteractManager.StopAutoCollect();
        Global.AutoMoveManager.RecoverAutoMoveOnSceneChange();
        OpenAwaitedScreens();
        OpenAwaitedMessages();
        // The last place's pictures and things, and what only its loading screen showed.
        yield return Assets.FreeUnused();
        SettleMemory();
        Global.UIManager.OnLoadingProgress(false, eWorldType.NONE);
    }

    /// <summary>
    /// The collector moves what survives twice before it leaves it alone. For a whole level that takes two or three frames' time, which
    /// nobody notices behind the loading screen.
    /// </summary>
    private static void SettleMemory()
    {
        GC.Collect(1);
        GC.Collect(1);
    }

    /// <summary>Waits for the page over the world and lets it begin.</summary>
    protected static IEnumerator StartPage()
    {
        while (!Ingame.IngamePage) yield return Wait.Seconds(0.1f);
        Ingame.IngamePage.Init();
        Ingame.IngamePage.OnGameStart();
    }

    private static void ShowZoneSign()
    {
        if (Global.UIManager.FindChildHUD<UIZoneSignHUD>(eHUDName.ZoneSign) is not { } sign) return;
        if (Ingame.World.HasSign) sign.Open();
        else sign.Close(false);
    }

    /// <summary>What the player was at before the last battle.</summary>
    private static void OpenAwaitedScreens()
    {
        foreach (var (screen, action) in Ingame.OpenUISceneList)
        {
            if (screen.Length > 0) Global.UIManager.OpenUIScene(screen);
            action?.Invoke();
        }
        Ingame.OpenUISceneList.Clear();
    }

    private static void OpenAwaitedMessages()
    {
        if (Ingame.OpenMessage.Length > 0) Global.UIManager.OpenMsgPopup(AnyText, null, null, Ingame.OpenMessage);
        if (Ingame.OpenMessageID != -1) Global.UIManager.OpenMsgPopup(Ingame.OpenMessageID);
        (Ingame.OpenMessage, Ingame.OpenMessageID) = ("", -1);
    }
}
