/*
 * Takes one character through every world type that has a way in, and checks that he can walk on
 * arrival and again after a series of keys. WaysInto returns the actions that start each entry;
 * they do not wait, so the test itself waits until the old Level is gone and the own character
 * exists. The entries form a chain, each starting from the world where the last one ended. Uncover
 * clears popups and pages between the keys and before each attempt to walk.
 */
using System.Numerics;
using Engine.Backend.Null;
using Game.Tests.Ui;
using Game.Tests.World.Towns;

namespace Game.Tests.Frame;

/// <summary>
/// What a player may do in a world, and what his character's body can do there, come from different places: rows, pages, scenes, managers. Whoever
/// adds a world says here how one gets in.
/// </summary>
public sealed class EveryWorldTests() : ProgramHost("--level", "60", "--quest", "124", "--game-master", Account, "--now", "2026-12-02 20:30")
{
    private const int SaltFlats = 1101, Hall = 1, Mine = 2, Belfry = 201, GreatBell = 202;

    /// <summary>Everything that a character does by a key, the automatic fight and gathering until they are off again.</summary>
    private static readonly Key[] s_keys =
        [Key.Space, Key.LeftShift, Key.Digit1, Key.Digit2, Key.X, Key.E, Key.R, Key.Digit6, Key.Tab, Key.V, Key.V, Key.Z, Key.Z, Key.Z, Key.F, Key.Q];

    private static UIManager Screens => Global.UIManager;

    [Fact]
    public void Whatever_one_presses_in_any_world_one_walks_on()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        Await(Service.Ask("guild/Hero%20a/3/1/500/200"));
        // The guild's hall and mine are entered later in the loop, so the guild has to have
        // reached the client first.
        FramesUntil(GuildManager.HasAgit);
        foreach (var world in Enum.GetValues<eWorldType>())
            foreach (var enter in WaysInto(world))
            {
                var last = Level.Instance;
                enter();
                // Hall and Mine are both of type Guild, so the type alone cannot show that the
                // second was reached; the end of the old Level can.
                FramesUntil(() => !last && IsThere);
                Assert.Equal(world, Global.GameManager.IngameSetting.WorldType);
                WalkOn($"Nobody can walk in {Scenes.Active.Name}.");
                foreach (var key in s_keys)
                {
                    // Puts back the points that one evasion costs, so that earlier keys cannot
                    // leave him without them.
                    Own.Battle.EvadePoint = Own.Stat.EvadeUsePoint;
                    Hold(key, 6);
                    Frames(24);
                    FramesUntil(static () => !Screens.IsNetworkCommunicationProgress());
                    Uncover();
                }
                // The first walk has shown that this world can be walked in, so a failure here is
                // due to the keys.
                WalkOn($"Something holds the character in {Scenes.Active.Name}.");
            }
    }

    private static bool IsThere => !Global.IsTransitionScene && !Screens.IsLoadingProgress() && OwnPlayer.Current;

#pragma warning disable CS8524 // Only numbers without a name are left out.
    /// <summary>
    /// There is no catch-all arm, so a newly named world type draws the compiler's warning for a
    /// switch that is not exhaustive, and throws when the loop reaches it. An empty array means
    /// that there is no way in, and the loop passes over that type.
    /// </summary>
    private Action[] WaysInto(eWorldType world) => world switch
    {
        eWorldType.Town => [() => Main.Instance.RequestJoinWorld(world, TownWalk.Harbour, 0, 0)],
        eWorldType.HuntingField => [() => Main.Instance.RequestJoinWorld(world, SaltFlats, 0, 0)],
        eWorldType.Guild => [() => Enter(world, Hall), () => Enter(world, Mine)],
        eWorldType.Dungeon => [() => Enter(world, Belfry)],
        eWorldType.Raid => [EnterRaid],
        eWorldType.PVPHonor => [EnterHonorBattle],
        eWorldType.PVPCrimsonBattle => [EnterDuel],
        eWorldType.ChallengeTower or eWorldType.GuardianRun or eWorldType.Preview or eWorldType.BattleTest => [() => Enter(world, 0)],
        eWorldType.Velmarch => [() => Enter(world, 1)],
        eWorldType.DailyDungeon => [() => Enter(world, TBL.PveDailyDungeon.DungeonPlayInfo.Array_[0].ID)],
        eWorldType.NONE or eWorldType.QuestDungeon or eWorldType.WaitingRoomLobby or eWorldType.RVR => [],
    };
#pragma warning restore CS8524

    private void Enter(eWorldType world, int id)
    {
        // A refused match is null and stops the test here, before the transition is started for a
        // battle that was not granted.
        Assert.NotNull(Await(Main.Instance.RequestMatchAsync(world, true, id, 0, false, 0)));
        Main.Instance.OnTransitionIngameBattleScene(world, id, 0, 0);
    }

    private void EnterRaid()
    {
        // The party for the raid has to exist before its lobby is opened. The method ends with the
        // last press, and the caller waits for the arrival.
        Assert.True(Await(Global.PartyManager.RequestCreatePartyAsync(eWorldType.Raid, Channel.eWaitingRoomMode.Invite, GreatBell, 0)));
        Global.PartyManager.OpenLobby(eWorldType.Raid);
        Frames(200);
        FramesUntil(static () => !Screens.IsNetworkCommunicationProgress());
        Press("BtnStart");
        // Most places are free.
        Press("BtnRight");
    }

    private void EnterHonorBattle()
    {
        OpenLobby<UIPvpHonorScene>();
        Press("BtnStart");
    }

    /// <summary>
    /// The click goes to the middle of the first opponent's button, so the list must be there
    /// already, for which OpenLobby waits.
    /// </summary>
    private void EnterDuel() => Hand.Click(Hand.MiddleOf(OpenLobby<UIPVPCrimsonBattleScene>(), "Body/Content/People/All/P1/BtnChallenge"));

    private T OpenLobby<T>() where T : UIScene
    {
        Screens.MoveTopUI();
        var lobby = Screens.OpenUIScene<T>()!;
        // A request may start a few frames after the page opens; asking at once whether one is
        // running could find none yet.
        Frames(60);
        FramesUntil(static () => !Screens.IsNetworkCommunicationProgress());
        return lobby;
    }

    private static void Uncover()
    {
        // With the world in front there is nothing to close, and the interface is left untouched.
        if (Screens.IsWorldInFront) return;
        Screens.CloseAllMsgPopups(true);
        Screens.MoveTopUI();
    }

    /// <summary>There may be a wall on one side, and in dungeons one is first seen to arrive.</summary>
    private void WalkOn(string trouble)
    {
        var place = Own.Transform.Position;
        // S and W take turns, so a wall on one side does not matter, and the distance is checked
        // after each hold, before the other key can undo it. At the limit this is 400 tries of 32
        // frames, or 12,800 frames and at least 8 seconds of sleep.
        for (var i = 0; !HasMoved() && i < 400; i++)
        {
            Uncover();
            Hold(i % 2 == 0 ? Key.S : Key.W, 30);
            // The service may be busy with others.
            Thread.Sleep(20);
        }
        Assert.True(HasMoved(), trouble);

        bool HasMoved() => Vector3.Distance(place, Own.Transform.Position) > 0.5f;
    }

    private void Hold(Key key, int frames)
    {
        var window = (NullWindow)Host.Settings.Window;
        window.Press(key);
        Frames(frames);
        window.Release(key);
        // The frames after the release let it be noticed before the next press; V and Z follow
        // themselves in s_keys and would otherwise look like one long press.
        Frames(2);
    }
}
