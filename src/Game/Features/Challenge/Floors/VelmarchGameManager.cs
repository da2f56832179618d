using System.Collections;
using DB;
using MultiGame;
using OutGame;
using TBL.PveVelmarch;

namespace Game;

/// <summary>Runs a climb on Velmarch: what was won, the way up, the next floor.</summary>
public partial class VelmarchGameManager : BattleGameManager
{
    private Floor? _floor;

    /// <summary>The page stands and can show a floor. On a slow machine the climb is opened before that.</summary>
    private bool _hasPage;

    /// <summary>The climb is open, and its first floor waits to be asked for.</summary>
    private bool _isOpen;

    protected override float SightOfPlayers => 999;

    private static UIVelmarchHUD? Page => Ingame.IngamePage.Live() as UIVelmarchHUD;

    private static PveVelmarchSceneSetting? Scene => Scenes.FindComponent<PveVelmarchSceneSetting>();

    /// <summary>The floor that the servers play.</summary>
    public short CurrentFloor { get; private set; }

    internal static int HighestFloor => RecordHost.Player.contents_info.Find(static info => info.type == eContentsInfoType.PvEVelmarchMaxClearFloor)?.value ?? 0;

    public override IEnumerator OnGameStartFinal()
    {
        yield return base.OnGameStartFinal();
        yield return StartPage();
        Scene?.Init(Ingame.IngameID);
        _hasPage = true;
        if (_isOpen) OnStartStage(Ingame.IngameID, false);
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
            _isOpen = true;
            if (_hasPage) OnStartStage(Ingame.IngameID, false);
            return;
        }
        rewardList.ForEach(TakeReward);
        Page?.OnLevelClear(isSweep, clearFloor, rewardList, OnNextStage);
        AppsFlyerController.Ins.Live()?.SendEventLog("af_contents_velmarch_success");
    }

    public void OnNextStage()
    {
        if (!Floor.Map_.ContainsKey((short)Ingame.IngameID)) return;
        var next = Ingame.IngameID + 1;
        if (Scene is { } scene) scene.PlayNextStage(next, isNewWall => OnStartStage(next, isNewWall));
        else OnStartStage(next, false);
    }

    /// <summary>Shows a floor's number, and then asks for who waits there.</summary>
    public void OnStartStage(int floor, bool isMaterialChanged)
    {
        Ingame.IngameID = floor;
        Global.UIManager.FindChildHUD<UIMinimapWidget>(eHUDName.Minimap)?.UpdateRegionName();
        Page?.ShowNextLevelEffect(floor, HighestFloor < floor, isMaterialChanged, static () => Global.NetworkDevice.GetMultiGameServerPrx().Value?.RequestPveNextFloor());
    }
}
