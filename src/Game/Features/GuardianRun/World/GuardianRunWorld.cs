/*
 * Describes the guardians' race as a kind of world: peaceful, without rising or sprinting, and
 * with its own game and network managers added to the level. Entry goes through a lobby request
 * for the race channel. The mode and the entrance come from the first row of BaseValue, whatever
 * id the caller gives.
 */
using MultiGame;
using TBL.GameModeTable;
using TBL.GuardianRun;

namespace Game;

internal sealed class GuardianRunWorld() : WorldKind(eWorldType.GuardianRun)
{
    private const int CheeringPopup = 20000060;

    public override int Title => 121000;

    public override Sides Sides => Sides.Peace;

    public override bool AllowsRising => false;

    /// <summary>The runners all have the same speed.</summary>
    public override bool AllowsSprint => false;

    public override BaseGameManager AddGame(SceneObject level) => level.AddComponent<GuardianFestivalGameManager>();

    public override BaseNetworkManager AddNetwork(SceneObject level) => level.AddComponent<GuardianFestivalNetworkManager>();

    public override Task<ServerPrx?> Request(BattleChoice choice) =>
        ChannelRequests.Match(static lobby => lobby.JoinGuardianRunChannel(0), static reply => reply.outClientPrx);

    public override GameMode? FindMode(int id) => ModeAt(BaseValue.Array_.FirstOrDefault()?.GameModeID);

    public override WorldEntrance? FindEntrance(int id, int level)
    {
        // With an empty table there is no scene to enter, so the error is logged and the caller
        // gets null.
        if (BaseValue.Array_ is [var rules, ..]) return Through(rules.ScenePathID, 0);
        Log.Error("GuardianFestival BaseValue Not Found..!!!");
        return null;
    }

    /// <summary>Who has a stake stays until the race is over.</summary>
    public override void AskToLeave(UIShortcutWidget menu) => menu.Ask(LeaveQuestion, () =>
    {
        // Looked up inside the callback, so what counts is the stake held then, not when the menu
        // was opened. The flag is cleared when runner selection begins.
        if (Level.Instance.Live()?.GetGameMgr<GuardianFestivalGameManager>().Live() is { HavingEncourage: true }) Global.UIManager.OpenMsgPopup(CheeringPopup);
        else menu.OnExit();
    });

    public override void OpenMap() => Global.UIManager.OpenUIScene<UIGuardianFestival>().Live()?.SetTab(1, true);
}
