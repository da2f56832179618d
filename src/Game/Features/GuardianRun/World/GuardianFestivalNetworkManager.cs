/*
 * Passes three server notices on to the race manager: the channel's state, its number of players
 * and the player's stakes. HearField hooks or unhooks the handlers as the base class asks. The
 * manager is looked up anew for each notice, and a notice that comes while there is no level or no
 * such manager is dropped.
 */
using DB.festival;
using MultiGame;
using MultiGame.GuardianRun;
using ZozivuVIR;

namespace Game;

/// <summary>Hears the servers at the guardians' race.</summary>
public partial class GuardianFestivalNetworkManager : BattleNetworkManager
{
    private static new GuardianFestivalGameManager? GameMgr => Level.Instance.Live()?.GetGameMgr<GuardianFestivalGameManager>().Live();

    protected override void HearField(ClientCallbackOverride_ field, bool on)
    {
        base.HearField(field, on);
        Pushes.Hear(on, ref field.OnGuardianRunChannelInfoNotify_Callback__, OnGuardianRunChannelInfoNotify);
        Pushes.Hear(on, ref field.OnGuardianRunChannelInfoMemberCountNotify_Callback__, OnGuardianRunChannelInfoMemberCountNotify);
        Pushes.Hear(on, ref field.OnGuardianRunEncouragements_Callback__, OnGuardianRunEncouragements);
    }

    private static void OnGuardianRunChannelInfoNotify(ChannelStateInfoBase? state, Current _)
    {
        // The manager reads the state without testing it, so null stops here.
        if (state is not null) GameMgr?.UpdateFestivalChannelInfo(state);
    }

    private static void OnGuardianRunChannelInfoMemberCountNotify(int playerCount, Current _) => GameMgr?.UpdateMemberCount(playerCount);

    private static void OnGuardianRunEncouragements(List<t_guardian_run_encouragement> runEncouragements, Current _) =>
        GameMgr?.OnGuardianRunEncouragements(runEncouragements);
}
