/*
 * Takes a player from the harbour to other channels, other zones and into a story, and checks what
 * stays and what is replaced. A change of channel and a story keep the Level object, so their
 * tests await the call and compare at once; RequestJoinWorld replaces it, so those tests wait for
 * the old Level to go or for the new zone's id. Arrive comes first in each test: it signs in,
 * enters the town and registers the listeners that fill _heard, from which the order of events is
 * read.
 */
using System.Numerics;
using DB.game.guild;
using Game.Tests.World.Towns;
using Service.Tests;

namespace Game.Tests.Frame;

/// <summary>A player in the shipped harbour goes to other zones, to other channels and into a story.</summary>
public sealed class ChannelTests : ProgramHost
{
    private const int Story = 203, StoryInField = 206;
    private const int SaltFlats = 1101;
    private static readonly ChannelUid s_first = 1, s_second = 2;

    /// <summary>
    /// Events in the order in which they were raised, limited to the three kinds that Arrive
    /// listens for. The test framework makes a new instance for each test, so the list starts
    /// empty.
    /// </summary>
    private readonly List<QXEventTriggerType> _heard = [];

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    private static int People => Scenes.FindComponents<NonPlayer>().Count;

    [Fact]
    public void Another_channel_has_the_same_town_and_other_players()
    {
        Arrive();
        // The second client enters the harbour once and is not moved again, so whether he is seen
        // tells which channel the own player is in.
        using var other = Await(TestClient.Play(Service, "b"));
        Await(other.Enter(TownWalk.Harbour));
        FramesUntil(() => Sees(other));
        var (level, people) = (Level.Instance, People);
        AssertPlays();

        List<Census> rounds = [];
        for (var round = 0; round < 3; round++)
        {
            var place = Own.Transform.Position;
            Assert.True(Await(Main.Instance.RequestChangeZoneChannel(s_second)));
            // Checked without waiting any frames: when the task ends, the townspeople must be back
            // and the other player gone.
            Assert.Equal((s_second, people, false), (Ingame.ChannelUid, People, Sees(other)));
            Assert.InRange(Vector3.Distance(place, Own.Transform.Position), 0, 1);

            Assert.True(Await(Main.Instance.RequestChangeZoneChannel(s_first)));
            Assert.Equal((s_first, people, true), (Ingame.ChannelUid, People, Sees(other)));
            Frames(600);
            // Each census is taken in the first channel after 600 frames, so the three rounds are
            // compared in the same state.
            rounds.Add(new Census());
        }
        Assert.Empty(Census.GrowingIn(rounds));
        Assert.Same(level, Level.Instance);
        // Three rounds with two changes each make six events. A story event would land in the same
        // list and fail the comparison.
        Assert.Equal(Enumerable.Repeat(QXEventTriggerType.ZoneChannelChangeComplete, 6), _heard);
        AssertPlays();
    }

    [Fact]
    public void A_story_plays_in_the_emptied_town_and_gives_it_back()
    {
        Arrive();
        var (level, people, rules) = (Level.Instance, People, Ingame.TblGameMode);
        AssertPlays();
        var place = Own.Transform.Position;
        Await(Main.Instance.StoryMode(Story));
        // During the story the world counts as a dungeon and has no townspeople, although the
        // Level is still the town's.
        Assert.Equal((true, eWorldType.Dungeon, 0), (Ingame.IsStoryMode, Ingame.WorldType, People));
        Assert.NotNull(Camera.Main!.Transform.Find("FX_PhaseShift01_ON"));
        // The monsters may come later than the end of the awaited call, so they are waited for,
        // while the place is compared only once they are there.
        FramesUntil(() => Scenes.FindComponents<Monster>().Count > 0);
        Assert.InRange(Vector3.Distance(place, Own.Transform.Position), 0, 1);
        AssertNothingCovers();

        Await(Main.Instance.LeaveStoryMode());
        Assert.InRange(Vector3.Distance(place, Own.Transform.Position), 0, 1);
        Assert.Empty(Scenes.FindComponents<Monster>());
        // Type, people and rules must equal what was noted before the story; the same Level shows
        // that the town was not loaded anew.
        Assert.Equal((false, eWorldType.Town, people, rules), (Ingame.IsStoryMode, Ingame.WorldType, People, Ingame.TblGameMode));
        Assert.Same(level, Level.Instance);
        Assert.Equal([QXEventTriggerType.StoryModeBegin, QXEventTriggerType.StoryModeLeave], _heard);
        AssertPlays();
        // The effect on the camera may outlast LeaveStoryMode, so its end is waited for rather
        // than asserted.
        FramesUntil(() => Camera.Main!.Transform.Find("FX_PhaseShift01_ON") == null);
    }

    /// <summary>In the field its gates are away, too, as long as the story plays.</summary>
    [Fact]
    public void Gates_have_names_only_where_they_stand()
    {
        Arrive();
        Main.Instance.RequestJoinWorld(eWorldType.HuntingField, SaltFlats, 0, 0);
        // The zone's id is part of the condition because the loading flags can be clear while he
        // still stands in the harbour.
        FramesUntil(static () => Ingame.IngameID == SaltFlats && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress() && OwnPlayer.Current);
        // With no plates in the field to begin with, the zero during the story would prove
        // nothing.
        Assert.NotEqual(0, Named());
        var names = Named();
        Await(Main.Instance.StoryMode(StoryInField));
        Assert.Equal(0, Named());
        Await(Main.Instance.LeaveStoryMode());
        Assert.Equal(names, Named());

        // Counts only plates whose object is active, so a plate that is merely hidden counts as
        // away.
        static int Named() => Scenes.FindComponents<GatePlate>().Count(static plate => plate.Owner.Active);
    }

    [Fact]
    public void A_join_ends_the_story()
    {
        Arrive();
        Await(Main.Instance.StoryMode(Story));
        // The story keeps the town's Level, so the one read here is still the harbour's, and its
        // end marks the join.
        var harbour = Level.Instance;
        Main.Instance.RequestJoinWorld(eWorldType.Town, TownWalk.UpperTown, 0, 0);
        FramesUntil(() => !harbour && OfflineLogin.IsInTown);
        // LeaveStoryMode is not called in this test; the join alone has to clear the story mode
        // and set the type back to Town.
        Assert.Equal((false, eWorldType.Town, "UpperTown"), (Ingame.IsStoryMode, Ingame.WorldType, Scenes.Active.Name));
        Assert.NotEqual(0, People);
        Logged.Clear();
        AssertPlays();
    }

    [Fact]
    public void Another_channel_ends_the_story()
    {
        Arrive();
        var (people, rules) = (People, Ingame.TblGameMode);
        Await(Main.Instance.StoryMode(Story));
        Assert.True(Await(Main.Instance.RequestChangeZoneChannel(s_second)));
        // The change of channel has to restore the type, people and rules without a call of
        // LeaveStoryMode.
        Assert.Equal((false, eWorldType.Town, people, rules), (Ingame.IsStoryMode, Ingame.WorldType, People, Ingame.TblGameMode));
    }

    [Fact]
    public void Who_walks_by_himself_as_the_story_ends_walks_on()
    {
        Arrive();
        // The farthest person is chosen so that the walk is still under way when the story ends.
        // The position has to be read before the story, which empties the town of people.
        var there = Scenes.FindComponents<NonPlayer>().MaxBy(static person => Vector3.Distance(person.GetPosition(), Own.GetPosition()))!.GetPosition();
        Await(Main.Instance.StoryMode(StoryInField));
        ZoneTravel.WalkTo(TownWalk.Harbour, there);
        Frames(30);
        Await(Main.Instance.LeaveStoryMode());
        // The distance is measured after the story has ended, so only steps taken afterwards
        // count: from 40 units, for example, it must fall below 39 within 60 frames.
        var (before, mode) = (Vector3.Distance(there, Own.GetPosition()), Ingame.AutoBattleMode);
        Frames(60);
        Assert.Equal(eAutoModeType.AutoMove, mode);
        Assert.True(Vector3.Distance(there, Own.GetPosition()) < before - 1);
    }

    /// <summary>What burns may fall after who has set it on fire.</summary>
    [Fact]
    public void Who_lies_there_as_the_story_ends_stands_in_the_field_and_plays_on()
    {
        Arrive();
        Main.Instance.RequestJoinWorld(eWorldType.HuntingField, SaltFlats, 0, 0);
        FramesUntil(static () => Ingame.IngameID == SaltFlats && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress() && OwnPlayer.Current);
        Await(Main.Instance.StoryMode(StoryInField));
        Own.Battle.Die(-1);
        // Both panels must have changed over first; otherwise the opposite state asserted after
        // the story could simply be the one from before the fall.
        FramesUntil(static () => IsSeen(eHUDName.ReviveHuntingField) && !IsSeen(eHUDName.Controller));
        Await(Main.Instance.LeaveStoryMode());
        Frames(30);
        Assert.Equal((false, true), (IsSeen(eHUDName.ReviveHuntingField), IsSeen(eHUDName.Controller)));

        static bool IsSeen(eHUDName part) => Global.UIManager.FindChildHUD<UIHUD>(part)!.Owner.ActiveSelf;
    }

    /// <summary>The place lies on this side, and would lead him back to the gate, and through it again.</summary>
    [Fact]
    public void Who_chose_a_place_behind_a_gate_goes_through_it_once()
    {
        Arrive();
        ZoneTravel.WalkTo(TownWalk.Harbour, new Vector3(0, 3, 58.5f));
        FramesUntil(static () => Ingame.IngameID == TownWalk.UpperTown && OfflineLogin.IsInTown);
        // A walk that had not ended would use these frames to lead him back to the gate, which
        // IsAutoMove or the zone's id would then show.
        Frames(30);
        Assert.Equal((false, TownWalk.UpperTown), (Global.AutoMoveManager.IsAutoMove, Ingame.IngameID));
    }

    /// <summary>For the room he has left the world.</summary>
    [Fact]
    public void Who_is_refused_a_story_that_has_a_room_comes_back_from_it()
    {
        Arrive();
        var harbour = Level.Instance;
        Await(new SceneObject("Entrance").AddComponent<QXOpenUIProp>().NetRequestCreateRoom(Story));
        Press("BtnLeft");
        // He comes back into a newly loaded town, so the old harbour must be gone before being in
        // town counts.
        FramesUntil(() => !harbour && OfflineLogin.IsInTown);
        Logged.Clear();
        AssertPlays();
    }

    [Fact]
    public void Each_kind_of_place_has_its_own_music()
    {
        Arrive();
        var quay = BgmSound.Instance!;
        Assert.Equal(("Harbour", true), (quay.Name, quay.AudioSource.IsPlaying));

        // The same tune goes on in the other half of the town.
        var harbour = Level.Instance;
        Main.Instance.RequestJoinWorld(eWorldType.Town, TownWalk.UpperTown, 0, 0);
        FramesUntil(() => !harbour && OfflineLogin.IsInTown);
        // The object itself must be the same: a new one with the same tune would start it again.
        Assert.Same(quay, BgmSound.Instance);

        Main.Instance.RequestJoinWorld(eWorldType.HuntingField, SaltFlats, 0, 0);
        FramesUntil(() => BgmSound.Instance && BgmSound.Instance.Name == "Field");
        Assert.True(BgmSound.Instance!.AudioSource.IsPlaying);
        // The old music may outlast the start of the new one, so its end is waited for separately.
        FramesUntil(() => !quay);
    }

    [Fact]
    public void Who_chooses_his_character_again_stands_where_he_stood()
    {
        Arrive();
        AssertPlays();
        var (harbour, place) = (Level.Instance, Own.Transform.Position);
        Main.Instance.InGameLogout(EUIScene.CharacterSelect);
        // Without this wait EnterTown could begin while the old town still stands.
        FramesUntil(() => !harbour);
        EnterTown();
        Assert.InRange(Vector3.Distance(place, Own.Transform.Position), 0, 1);
        AssertPlays();
    }

    /// <summary>The lobby has no guild's channel for whoever has no character, and would be asked for it for a minute.</summary>
    [Fact]
    public void Who_is_taken_into_a_guild_as_he_leaves_his_character_chooses_in_peace()
    {
        Arrive();
        Task? asking = null;
        // The callback is given the name of an operation and acts only on the character's logout,
        // so the guild arrives between leaving the character and choosing one.
        Global.NetworkDevice.GetOutGameServerPrx().Value!._afterInvoke = operation =>
        {
            if (operation != nameof(OutGame.GameServerPrx.LogoutCharacterAsync)) return;
            var guild = GuildTables.Create();
            guild.info.guild_uid = 1;
            GuildManager.InitGuildTables(guild, eGuildUpdateType.JoinApproval);
            asking = Global.ChatManager.OnJoinGuildChannel();
        };
        Main.Instance.InGameLogout(EUIScene.CharacterSelect);
        // The task does not exist until the callback has run. It is then awaited to its end, so
        // that a popup raised late is noticed too.
        FramesUntil(() => asking != null);
        Await(asking!);
        Assert.False(Global.UIManager.HasMsgPopup);
    }

    [Fact]
    public void A_channel_that_is_lost_on_the_way_in_leads_back_to_the_version_check()
    {
        Arrive();
        // The own character is made between the connection and the question for all the others.
        Global.EventTriggerManager.AddListener(_ => Global.NetworkDevice.CloseMultiServerSafe(), QXEventTriggerType.CharacterCreated);
        Global.NetworkDevice.Setting.RepeatTimeout = TimeSpan.FromSeconds(5);
        // The listener cuts the connection as soon as the own character is created. The change
        // then has to return false, and no completion event may be raised for it.
        Assert.False(Await(Main.Instance.RequestChangeZoneChannel(s_second)));
        Assert.Empty(_heard);
        // The left button of the popup has to lead back as far as the sign-in, which the next call
        // waits for.
        Press("BtnLeft");
        WaitForSignIn();
    }

    /// <summary>The character is made from what the channel has told of it.</summary>
    [Fact]
    public void A_world_that_begins_without_the_own_character_leads_back_to_the_version_check()
    {
        Arrive();
        Main.Instance.RequestJoinWorld(eWorldType.Town, TownWalk.UpperTown, 0, 0);
        FramesUntil(static () => Global.IsTransitionScene);
        // This has to happen within the transition: the join is under way by then, and the new
        // world's character is not made yet.
        Global.NetworkDevice.GetMultiGameServer().Value!.MyPeerInfo = null;
        Press("BtnLeft");
        WaitForSignIn();
        // Signing in and playing again shows that the way back leaves a game that still works.
        SignIn();
        EnterTown();
        Logged.Clear();
        AssertPlays();
    }

    /// <summary>
    /// The listeners are added only after the town is entered, so events raised on the way in do
    /// not get into _heard.
    /// </summary>
    private void Arrive()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        foreach (var kind in (QXEventTriggerType[])[QXEventTriggerType.ZoneChannelChangeComplete, QXEventTriggerType.StoryModeBegin, QXEventTriggerType.StoryModeLeave])
            Global.EventTriggerManager.AddListener(_ => _heard.Add(kind), kind);
    }

    /// <summary>
    /// Matches by the character's id, and only players whose peer information is a NetPlayer can
    /// match.
    /// </summary>
    private static bool Sees(TestClient other) => Scenes.FindComponents<Player>().Exists(player => player._peerInfo is MultiGame.NetPlayer peer && peer.CharacterUID == other.Uid);
}
