using System.Collections;
using System.Numerics;
using DB;
using MultiGame;
using OutGame;
using TBL.PveVelmarch;

namespace Game;

/// <summary>Runs a climb on Velmarch: what was won, the way up, the next floor.</summary>
public partial class VelmarchGameManager : BattleGameManager
{
    /// <summary>The curtain between two floors: how long it takes to close, and stays closed.</summary>
    private const float CurtainTime = 0.25f, DarkTime = 0.3f;

    private Floor? _floor;

    /// <summary>Where the servers let the player arrive, and so where every floor begins.</summary>
    private (Vector3 Position, float Heading) _arrival;

    protected override float SightOfPlayers => 999;

    private static UIVelmarchHUD? Page => Ingame.IngamePage.Live() as UIVelmarchHUD;

    private static PveVelmarchSceneSetting? Scene => Scenes.FindComponent<PveVelmarchSceneSetting>();

    /// <summary>The floor that the servers play.</summary>
    public short CurrentFloor { get; private set; }

    internal static int HighestFloor => RecordHost.Player.contents_info.Find(static info => info.type == eContentsInfoType.PvEVelmarchMaxClearFloor)?.value ?? 0;

    public override IEnumerator OnGameStartFinal()
    {
        yield return base.OnGameStartFinal();
        if (LocalPlayer is { } player) _arrival = (player.GetPosition(), player.TF.EulerAngles.Y);
        yield return StartPage();
        Scene?.Init(Ingame.IngameID);
    }

    /// <summary>Monsters mind strangers as their floor says.</summary>
    public override Commander? CreateCharacterSync(NetCharacter peer)
    {
        var character = base.CreateCharacterSync(peer);
        if (_floor is { } floor) character.Take(floor.IsOffensive, floor.ActiveRange, floor.WanderRange, floor.SearchRange);
        return character;
    }

    public void OnLevelStart(short floor)
    {
        CurrentFloor = floor;
        _floor = Floor.Map_.GetValueOrDefault(floor) ?? _floor;
    }

    /// <summary>Without a reward it is the beginning: the floor is shown, and asked for.</summary>
    public void OnLevelClear(bool isSweep, int clearFloor, List<RewardInfo> rewardList)
    {
        if (rewardList.Count == 0)
        {
            OnStartStage(Ingame.IngameID, false);
            return;
        }
        Page?.OnLevelClear(isSweep, clearFloor, rewardList, () =>
        {
            rewardList.ForEach(TakeReward);
            OnNextStage();
        });
        AppsFlyerController.Ins.Live()?.SendEventLog("af_contents_velmarch_success");
    }

    public void OnNextStage()
    {
        if (Floor.Map_.ContainsKey((short)Ingame.IngameID)) StartRoutine(GoUp(Ingame.IngameID + 1));
    }

    /// <summary>Behind a curtain, which also hides how the walls change.</summary>
    private IEnumerator GoUp(int next)
    {
        FadeInOut.current.FadeInOutWait(CurtainTime, DarkTime, CurtainTime);
        yield return Wait.RealSeconds(CurtainTime + DarkTime / 2);
        BeginAtArrival();
        Clear();
        if (Scene is { } scene) scene.PlayNextStage(next, isNewWall => OnStartStage(next, isNewWall));
        else OnStartStage(next, false);
    }

    /// <summary>Whoever has won in a corner would meet the next ones there, with his back to the wall.</summary>
    private void BeginAtArrival()
    {
        if (LocalPlayer is not { Battle.IsDeathState: false } player) return;
        Place(player, _arrival.Position, _arrival.Heading);
        FollowCamera?.ResetLookAt();
        Level.Instance.Live()?.PlayerTransformSync();
    }

    /// <summary>Who has fallen lies on the floor below.</summary>
    private void Clear()
    {
        foreach (var fallen in Level.Instance.Live()?.CommanderMgr.Live()?.GetContainer(EPlayerKind.Enemy)?.FindAll(static foe => foe && foe.Battle.IsDeathState) ?? [])
            OnNetRemove(fallen.NetworkSceneId, isImmediate: true);
    }

    /// <summary>Shows a floor's number, and then asks for who waits there.</summary>
    public void OnStartStage(int floor, bool isMaterialChanged)
    {
        Ingame.IngameID = floor;
        Global.UIManager.FindChildHUD<UIMinimapWidget>(eHUDName.Minimap)?.UpdateRegionName();
        Page?.ShowNextLevelEffect(floor, HighestFloor < floor, isMaterialChanged, static () => Global.NetworkDevice.GetMultiGameServerPrx().Value?.RequestPveNextFloor());
    }
}
