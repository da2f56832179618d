/*
 * Puts props into the small town as the channel would and watches what the player, the automatic
 * walker and the widgets make of them. Put enters the town when needed and announces a prop at
 * s_place, StandOff sets the player at a distance from it, and the tests then tap, press keys or
 * report a stranger's action through BaseGameMgr. Much of this takes effect some frames later,
 * hence the waits between an act and its check.
 */
using System.Numerics;
using Engine.Backend.Null;
using MultiGame;
using Protocol.Tests.Tables;
using ZoneRow = TBL.WorldMap.Zone;

namespace Game.Tests.World.Towns;

/// <summary>Things that the channel puts into the world.</summary>
public sealed class PropTests() : TownHost(SmallTown.Folder)
{
    /// <summary>
    /// Id and Stranger are network ids within the running town; the other numbers are table rows
    /// that say what kind of prop it is.
    /// </summary>
    private const int Id = 900, Stranger = 901, Chest = 5102, Barrel = 5201, OldCrate = 5202, SealedCrate = 5331, Lampstone = 5501;

    private static readonly Vector3 s_place = new(-10, 0, -10);

    private NullWindow Window => (NullWindow)Host.Settings.Window;

    private static UIActionControlWidget Actions => Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl)!;

    [Theory]
    [InlineData(ePropState.Idle, 2, true)]
    [InlineData(ePropState.Idle, 4, false)]
    [InlineData(ePropState.Interacted, 2, false)]
    public void AChestIsOfferedToWhoStandsNearUnlessItWasOpened(ePropState state, float distance, bool isOffered)
    {
        Put<QXInteractProp>(Chest, state);
        StandOff(distance);
        Assert.Equal(isOffered, Actions.IsShowInteractButton());
        // From 6 m the button must vanish again, so the offer follows the distance and does not
        // stick.
        StandOff(6);
        Assert.False(Actions.IsShowInteractButton());
    }

    [Fact]
    public void AChestThatAnotherOpensFirstEndsTheOwnTryAndGoes()
    {
        var chest = Put<QXInteractProp>(Chest);
        // As in the fields; in a town nobody works at things.
        Own.AddQXComponent<QXInteractComponent>();
        StandOff(2);
        Actions.OnTap();
        Frames(10);
        Assert.True(Own.IsInInteraction(Id));

        // The message names the stranger as the one who opened it, while the own player is still
        // at work on the same prop.
        Town.BaseGameMgr!.OnNetPropInteractState(Id, Stranger, ePropState.Interacted);
        Frames(10);
        Assert.False(Own.IsInInteraction(Id) || Actions.IsShowInteractButton());
        Assert.NotNull(Scenes.FindComponent<UIMsgPopupBase>());
        // The reference stays, but it counts as false once the engine has destroyed the object.
        FramesUntil(() => !chest);
    }

    /// <summary>Stones have no lid to open.</summary>
    [Fact]
    public void WhatIsDugUpIsGone()
    {
        var stone = Put<QXInteractProp>(Lampstone);
        Town.BaseGameMgr!.OnNetPropInteractState(Id, Stranger, ePropState.Interacted);
        FramesUntil(() => !stone);
    }

    [Fact]
    public void WhoIsStruckStopsWorking()
    {
        Put<QXInteractProp>(Chest);
        Own.AddQXComponent<QXInteractComponent>().Interact(0, Id);
        Frames(2);
        Assert.True(Own.IsInInteraction(Id));
        // Starting a component with the knockback state is enough to break off the work; no
        // monster or damage is needed.
        Own.AddQXComponent<Blow>().Process();
        Frames(2);
        Assert.False(Own.IsInInteraction(Id));
    }

    [Fact]
    public void WhoWalksOnStopsWorking()
    {
        Put<QXInteractProp>(Chest);
        Own.AddQXComponent<QXInteractComponent>();
        StandOff(2);
        Actions.OnTap();
        Frames(20);
        Assert.True(Own.IsInInteraction(Id));
        // The work has to end within 5 frames of walking, not when the key is let go.
        Window.Press(Key.S);
        Frames(5);
        Window.Release(Key.S);
        Assert.False(Own.IsInInteraction(Id));
    }

    [Fact]
    public void WhoGathersGoesFirstWhereHeIsSentAndFightsWhenHeIsToldTo()
    {
        var (walk, ingame, goal) = (Global.AutoMoveManager, Global.GameManager.IngameSetting, new Vector3(4, 0, 4));
        Put<QXInteractProp>(Chest);
        StandOff(6);
        Global.AutoInteractManager.PlayAutoCollect();
        // Gathering picks the chest as its target first, so the order that follows really
        // interrupts it.
        FramesUntil(() => walk.AutoMoveTargetPosition == s_place);
        walk.SetAutoMove(AutoMoveManager.TargetType.Position, Zone, -1, goal, 0.5f);
        FramesUntil(() => !walk.IsAutoMove);
        // The walk may stop 0.5 m short of the goal; the further 0.1 m is slack for the last step.
        Assert.InRange(Vector3.Distance(Own.GetPosition(), goal), 0, 0.6f);
        // The order only postpones gathering: with no new command the walker turns back to the
        // chest.
        FramesUntil(() => walk.AutoMoveTargetPosition == s_place);

        // In a town nobody is offered to fight.
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        Scenes.FindComponent<AutoBattleWidget>()!.OnChangeAutoBattleState();
        Frames(120);
        Assert.Equal(eAutoModeType.ManualSkill, ingame.AutoBattleMode);
    }

    /// <summary>As when he takes a way elsewhere, and then stays.</summary>
    [Fact]
    public void WhoStoppedGatheringOtherwiseSeesItAndBeginsAgainWithOnePress()
    {
        Enter();
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        Frames(2);
        var button = Scenes.FindComponent<AutoCollectWidget>()!;
        button.OnChangeAutoCollectState();
        Frames(2);
        Assert.True(IsOn());
        // Stops gathering behind the button's back. If the widget kept its old state, the next
        // press would only switch it off, and a second would be needed.
        Global.AutoInteractManager.StopAutoCollect();
        Frames(2);
        Assert.False(IsOn());
        button.OnChangeAutoCollectState();
        Frames(2);
        Assert.Equal((true, true), (IsOn(), Global.AutoInteractManager.IsAutoCollect));

        // Reads what the player sees, the "On" child, not the manager's own flag.
        bool IsOn() => button.Transform.Find("On")!.Owner.ActiveSelf;
    }

    /// <summary>To another quest, or to a place on the map.</summary>
    [Theory]
    [InlineData(AutoMoveManager.TargetType.Quest)]
    [InlineData(AutoMoveManager.TargetType.Position)]
    public void WhoUsesThingsForAQuestLeavesThemWhenHeIsSentElsewhere(AutoMoveManager.TargetType to)
    {
        var (walk, goal) = (Global.AutoMoveManager, new Vector3(4, 0, 4));
        Put<QXInteractProp>(Chest);
        StandOff(6);
        Global.AutoInteractManager.SetAutoInteractProp(1, Rows.One<TBL.Quest.QuestTask>($"TaskID=1 TargetType=Prop ActionType=PropInteract ObjectiveID={Chest}"));
        // No frame passes in between, so the target must be set within the call itself.
        Assert.Equal(s_place, walk.AutoMoveTargetPosition);
        // Puts him within reach of the chest, where the quest would have him use it, before he is
        // sent elsewhere.
        StandOff(2);
        walk.SetAutoMove(to, Zone, 2, goal, 0.5f);
        FramesUntil(() => !walk.IsAutoMove);
        Assert.InRange(Vector3.Distance(Own.GetPosition(), goal), 0, 0.6f);
    }

    [Fact]
    public void WhoUsesThingsForAQuestTurnsToTheNextOnceAnotherWasQuicker()
    {
        // From where he stands the first chest is 6 m away and this one about 7.2 m, so the first
        // is chosen until it is taken.
        var next = s_place + new Vector3(0, 0, -4);
        Put<QXInteractProp>(Chest);
        // Id + 2, because Id + 1 is the Stranger.
        Put<QXInteractProp>(Chest, id: Id + 2, place: next);
        StandOff(6);
        Global.AutoInteractManager.SetAutoInteractProp(1, Rows.One<TBL.Quest.QuestTask>($"TaskID=1 TargetType=Prop ActionType=PropInteract ObjectiveID={Chest}"));
        Assert.Equal(s_place, Global.AutoMoveManager.AutoMoveTargetPosition);
        Town.BaseGameMgr!.OnNetPropInteractState(Id, Stranger, ePropState.Interacted);
        Frames(2);
        Assert.Equal(next, Global.AutoMoveManager.AutoMoveTargetPosition);
    }

    [Theory]
    [InlineData(false, SmallTown.Zone)]
    [InlineData(true, SmallTown.Beyond)]
    public void AQuestOpensAGate(bool isDone, int zone)
    {
        Enter();
        // The row of the next town is read before Rows.Set puts others in place; its mode, scene
        // and title are carried over so that the town can still be loaded.
        var (quest, beyond) = (TBL.Quest.QuestGroup.Array_[0].QuestID, ZoneRow.Map_[SmallTown.Beyond]);
        Rows.Set<ZoneRow>(
            $"ZoneID={SmallTown.Zone} WorldType=Town",
            $"ZoneID={SmallTown.Beyond} WorldType=Town ClearQuestID={quest} GameModeID={beyond.GameModeID} ScenePathID={beyond.ScenePathID} Title={beyond.Title}");
        if (isDone) Global.DataManager.GameDataTable.quest_clear.Add(new DB.game.t_quest_clear { quest_id = [quest] });
        Frames(1);
        Own.SetPosition(new Vector3(15, 0, 0));
        // An open gate shows in the change of zone, a closed one in a popup. Waiting for the popup
        // proves that the gate was reached before the zone is compared.
        if (isDone) FramesUntil(() => Zone == zone);
        else FramesUntil(() => Global.UIManager.HasMsgPopup);
        Assert.Equal(zone, Zone);
    }

    [Theory]
    [InlineData(Barrel)]
    [InlineData(OldCrate)]
    [InlineData(SealedCrate)]
    public void WhatBreaksGoesWithItsLastHitAndIsSeenAndHeard(int row)
    {
        var thing = Put<QXDestroyProp>(row);
        // The number works as what is left, not as the force of the blow: with 1 the thing still
        // stands after 200 frames, with 0 it breaks.
        thing.OnDamage(1);
        Frames(200);
        Assert.True(thing);
        thing.OnDamage(0);
        // Sound and splinters are looked for before another frame runs, since both may be gone by
        // the time the thing is.
        Assert.Single(Scenes.FindComponents<SoundObject>(), static sound => sound.Name.StartsWith("Break"));
        Assert.Single(Scenes.FindComponents<FxRoot>(), static effect => effect.Name.StartsWith("FX_Splinters"));
        FramesUntil(() => !thing);
        Assert.DoesNotContain(Logged, entry => entry.Kind is LogKind.Exception or LogKind.Error);
    }

    /// <summary>
    /// Enters only when not yet in a town, so a second Put adds to the same one. The prop is looked
    /// up right after the message, so it must be registered within that call.
    /// </summary>
    private T Put<T>(int row, ePropState state = ePropState.Idle, int id = Id, Vector3? place = null) where T : QXProp
    {
        if (!OfflineLogin.IsInTown) Enter();
        Town.BaseGameMgr!.OnNetJoinPlayer(
            new NetPropObject { networkSceneID = id, type = eObjectType.PROP, tblID = row, position = place ?? s_place, enabled = true, state = state });
        return Global.ObjectManager.FindByNID<T>(id)!;
    }

    private void StandOff(float distance)
    {
        // The distance runs along X only; the frames let the widgets notice the new place.
        Own.SetPosition(s_place + Vector3.UnitX * distance);
        Frames(5);
    }

    /// <summary>As when a monster hits.</summary>
    private sealed class Blow : QXComponent
    {
        public override int StateID => KnockbackState;
    }
}
