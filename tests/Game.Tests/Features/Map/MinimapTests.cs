/*
 * Checks the minimap in the corner of the HUD: how its picture scrolls and turns, which icons and
 * marks it bears, and what its buttons do. The tests move the own player or let others join and
 * leave through the town's network handlers, raise events on the shared trigger manager, and then
 * read icons with IconsOf or compare positions on the screen. Icons follow their objects only
 * after some frames, so a test waits Refresh frames before it looks at a moved or removed one.
 */
using System.Numerics;
using DB.game;
using Engine.UI;
using Game.Tests.World.Commanders;
using LevelDesign;
using Shared;
using static Game.UIMinimap;

namespace Game.Tests.Features.Map;

public sealed class MinimapTests : MapHost
{
    /// <summary>In which every icon has looked at its object again.</summary>
    private const int Refresh = 8;

    private readonly Newcomers _newcomers = new(lastId: 500_000);

    private static UIMinimap Map => Widget.GetComponentInChildren<UIMinimap>()!;

    private static Vector2 Middle => OnScreen((Rect)Map.Transform);

    /// <summary>
    /// Single also demands that there is exactly one icon for the own player.
    /// </summary>
    private static Vector2 OwnOnScreen => OnScreen(Map.IconsOf(IconType.PC).Single().Rect);

    [Fact]
    public void ThePictureScrollsUnderThePlayerAsFarAsItsEdge()
    {
        // Here the area reaches far enough on all sides for the player to stay in the middle of
        // the window.
        Own.SetPosition(new Vector3(-5, 0, 12));
        Frames(Refresh);
        AssertNear(Middle, OwnOnScreen);
        // Maud stands to the north-east.
        var maud = OnScreen(Map.IconsOf(IconType.NPC).Single(icon => icon.OwnerCommander!.tableIDX == 1001).Rect) - Middle;
        // Maud stands 7.2 east and 8.4 north of the player. The width of the window divided by
        // MinimapSizeUnit turns that into map units: with a width of 200 and a unit of 50, it
        // would be 28.8 and 33.6.
        AssertNear(new Vector2(7.2f, 8.4f) * ((Rect)Map.Transform).Width / Map.MinimapSetting!.MinimapSizeUnit, maud, within: 1);

        Own.SetPosition(new Vector3(-40, 0, 16));
        Frames(Refresh);
        var window = (Rect)Map.Transform;
        // Near the western end the picture stops with its left edge on the window's, and the
        // player's icon moves off to the left instead.
        Assert.Equal(OnScreen(window, window.Min).X, OnScreen(Map.BGTransform, Map.BGTransform.Min).X, 0.1f);
        Assert.True(OwnOnScreen.X < Middle.X - 50);

        // The window is round: in a corner of the area the picture gives way, or the player would lose sight of himself.
        Own.SetPosition(new Vector3(42, 0, -19));
        Frames(Refresh);
        // The icon has left the middle but stays at least ten units inside the round window's
        // radius.
        Assert.InRange(Vector2.Distance(Middle, OwnOnScreen), 50, window.Width / 2 - 10);
    }

    [Fact]
    public void ATurningMapHasAheadAtTheTopAndKeepsItsIconsUpright()
    {
        Click(Widget, "BtnNorth");
        Own.SetPosition(new Vector3(0, 0, 9));
        // Walking east makes the camera turn; the 150 frames give it time, and the assertion on
        // ahead confirms that it did.
        Walk.SetAutoMove(AutoMoveManager.TargetType.Position, Harbour, -1, new Vector3(30, 0, 9), 2);
        Frames(150);
        // The height is dropped because the map shows only directions on the ground.
        var ahead = Camera.Main!.Transform.Forward with { Y = 0 };
        Assert.True(Vector3.Normalize(ahead).X > 0.3f, "The camera has not turned.");
        AssertNear(Middle, OwnOnScreen, within: 1);
        // A point 20 units ahead of the player must lie straight up from the middle of the window.
        // Normalizing leaves the direction alone to be compared.
        AssertNear(Vector2.UnitY, Vector2.Normalize(OnScreen(Map.BGTransform, Map.BGTransform.Center + Map.CalcWorldToUIPos(Own.GetPosition() + ahead * 20)) - Middle), 0.05f);
        // The product of two unit vectors is 1 when they point the same way, so the icons have not
        // turned with the picture.
        Assert.All(Map.IconsOf(IconType.NPC), icon => Assert.InRange(Vector3.Dot(icon.Transform.Up, Map.Transform.Up), 0.999f, 1.001f));
        Assert.Equal(1, Preferences.GetInt("MinimapRotation"));

        Click(Widget, "BtnTurning");
        // Back in the fixed view, the pivot must return to the centre and the rotation to none, or
        // the picture would stay askew.
        Assert.Equal((new Vector2(0.5f), Quaternion.Identity), (Map.BGTransform.Pivot, Map.BGTransform.LocalRotation));
        // The own arrow points east, where the character runs.
        Assert.InRange(Vector3.Dot(Map.IconsOf(IconType.PC)[0].Transform.Up, Map.Transform.Right), 0.8f, 1.001f);
    }

    [Fact]
    public void AnotherPlayerHasOneIconOfItsSideForAsLongAsItIsThere()
    {
        var peer = _newcomers.PlayerOf(eCharacterClassType.Kesso, new Vector3(3, 0, 12));
        Town.BaseGameMgr!.OnNetJoinPlayer(peer);
        var other = Global.ObjectManager.FindByNID<Player>(peer.networkSceneID)!;
        (eWorldType World, EPlayerKind Side, eTeamType Team, IconType Icon)[] cases =
        [
            (eWorldType.Raid, EPlayerKind.Enemy, eTeamType.Red, IconType.PartyPC),
            (eWorldType.PVPHonor, EPlayerKind.Our, eTeamType.Red, IconType.OtherPC),
            (eWorldType.Guild, EPlayerKind.Neutral, eTeamType.Red, IconType.PartyPC),
            (eWorldType.ChallengeTower, EPlayerKind.Enemy, eTeamType.Red, IconType.NeutralPC),
            (eWorldType.HuntingField, EPlayerKind.Enemy, eTeamType.Blue, IconType.OtherPC),
            (eWorldType.Town, EPlayerKind.Our, eTeamType.Blue, IconType.PartyPC),
            (eWorldType.Town, EPlayerKind.Neutral, eTeamType.Blue, IconType.NeutralPC),
        ];
        // In the cases for hunting field and town the kind decides. In PVPHonor the team does: red
        // against blue is OtherPC even for Our. Raid and Guild give PartyPC to an enemy and a
        // neutral, and ChallengeTower gives NeutralPC to an enemy.
        Own.characterTeam = eTeamType.Blue;
        foreach (var (world, side, team, icon) in cases)
        {
            (Global.GameManager.IngameSetting.WorldType, other.Stat.Kind, other.characterTeam) = (world, side, team);
            Widget.UpdateIconSprite(other);
            // Finding exactly one icon proves that the update replaces the last one and does not
            // add another.
            Assert.Equal(icon, Assert.Single(Map.Owner.GetComponentsInChildren<UIMinimapIcon>(), shown => shown.OwnerCommander == other).Type);
        }
        // The last case left the peer with a neutral icon, so that is the type to look for after
        // he is gone.
        Town.BaseGameMgr.OnNetRemove(peer.networkSceneID, isImmediate: true);
        Frames(Refresh);
        Assert.Empty(Map.IconsOf(IconType.NeutralPC));
    }

    [Fact]
    public void AQuestIsMarkedOnlyWhereThereIsSomethingToDoInThisZone()
    {
        // Its first task is a lamp on the quay, its second lies in the salt flats.
        var quest = new t_quest { id = 101, task_index = 0 };
        var bus = Global.EventTriggerManager;
        bus.TriggerEvent(QXEventTriggerType.MinimapQuestAreaCreated, new QuestInfo { quest = quest, tblQuestGroup = quest.tbl_quest! });
        bus.TriggerEvent(QXEventTriggerType.MinimapQuestAreaChanged, quest);
        Global.PathFinder.GetSpecialNodePosition(5101, out _, out var lamp);
        // The circle's parent carries the position, which must be that of the lamp's node on the
        // map.
        AssertNear(Map.CalcWorldToUIPos(lamp), ((Rect)Find(Map, "Circle")!.Parent!).AnchoredPosition);

        // The second task lies in another zone, so the circle goes while the quest is still under
        // way. The removal below then takes its area away.
        bus.TriggerEvent(QXEventTriggerType.MinimapQuestAreaChanged, new t_quest { id = 101, task_index = 1 });
        Assert.Null(Find(Map, "Circle"));
        bus.TriggerEvent(QXEventTriggerType.MinimapQuestAreaRemove, 101);
        Assert.DoesNotContain(Map.Owner.GetComponentsInChildren<UIMinimapArea>(), area => area.questID == 101);

        var tobb = Global.ObjectManager.FindByNID<NonPlayer>(Tobb)!;
        Assert.DoesNotContain(Map.IconsOf(IconType.NPC), icon => icon.QuestSprite && icon.OwnerCommander == tobb);
        Global.UIManager.FindChildHUD<IngameHudManagerWidget>(eHUDName.ObjectHUD)!.ShowQuest(tobb, 1, "Icon_Quest_Talk");
        Assert.Contains(Map.IconsOf(IconType.NPC), icon => icon.QuestSprite && icon.OwnerCommander == tobb);
        // As after each change in anybody's guild.
        tobb.UpdateHudUI();
        Assert.Contains(Map.IconsOf(IconType.NPC), icon => icon.QuestSprite && icon.OwnerCommander == tobb);
        // Lessons hide the map, and begin with the task that they are about.
        Widget.Owner.SetActive(false);
        Global.UIManager.FindChildHUD<IngameHudManagerWidget>(eHUDName.ObjectHUD)!.ShowQuest(tobb, (int)QuestState.None, "");
        // The quest ended while the map was inactive, so the icon has to catch up within one frame
        // of its return.
        Widget.Owner.SetActive(true);
        Frames(1);
        Assert.DoesNotContain(Map.IconsOf(IconType.NPC), icon => icon.QuestSprite && icon.OwnerCommander == tobb);
    }

    [Fact]
    public void WhoIsMarkedStaysSoWhileTheMapIsHidden()
    {
        Map.SetSelected(Global.ObjectManager.FindByNID<NonPlayer>(Tobb));
        // Hiding and showing the widget must not lose the selection, which is set only once,
        // before.
        Widget.Owner.SetActive(false);
        Widget.Owner.SetActive(true);
        Frames(1);
        Assert.NotNull(Find(Map, "Selected"));
    }

    [Fact]
    public void ThePlacesOfAMonsterAreShownByItselfOrByAMarkThatWaitsForIt()
    {
        var crab = _newcomers.MonsterOf(TideCrab, new Vector3(8, 0, 9));
        Town.BaseGameMgr!.OnNetJoinPlayer(crab);
        List<LDSpawnObject> places =
        [
            new() { _tblID = TideCrab, _networkSceneID = crab.networkSceneID, _position = crab.position },
            new() { _tblID = TideCrab, _networkSceneID = 7, _position = new Vector3(40, 0, 9) },
            new() { _tblID = TideCrab + 1, _networkSceneID = 8 },
        ];
        Map.SetPositionMonsters(TideCrab, places);
        // The living crab stands for the first place with its own icon; the second has no such
        // object and gets a static mark. The third place belongs to another monster id and is left
        // out.
        Assert.Equal([(false, true), (true, true)], Marks());

        // The player stands by the first place and sees that it is empty; it has no group, so it fills after three seconds.
        Town.BaseGameMgr.OnNetRemove(crab.networkSceneID, isImmediate: true);
        // The first rounds pass no time and only let the map notice that the crab is gone. With
        // three seconds passed in all, the place is still unmarked; the further 0.1 below brings
        // its mark back.
        foreach (var seconds in (float[])[0, 0, 3])
        {
            Frames(Refresh);
            Map.TargetMonsterModule.Update(seconds);
        }
        Assert.Single(Marks());
        Map.TargetMonsterModule.Update(0.1f);
        Assert.Equal(2, Marks().Count);

        Town.BaseGameMgr.OnNetJoinPlayer(_newcomers.MonsterOf(TideCrab, new Vector3(8, 0, 9)));
        // Chasing shows only monsters that are there, so the empty second place gets no static
        // mark.
        Map.SetChaseMonsters(TideCrab, places);
        Frames(Refresh);
        Assert.Equal([(false, true)], Marks());
        Map.ClearTargetMonster();
        // Clearing removes the target flag but leaves the icon, since the crab still stands there.
        Assert.Equal([(false, false)], Marks());

        // The tuples tell a fixed mark from the icon of a living monster, and whether it is a
        // target.
        static List<(bool IsStatic, bool IsTarget)> Marks() => Map.IconsOf(IconType.Monster).ConvertAll(icon => (icon.IsStatic, icon.IsTarget));
    }

    [Fact]
    public void Whom_the_player_follows_stays_marked_when_his_icon_changes()
    {
        var tobb = Global.ObjectManager.FindByNID<NonPlayer>(Tobb)!;
        Map.SetSelected(tobb);
        Assert.True(IsMarked());
        // Updating the sprite may exchange the icon, so the mark must be carried over to the one
        // now shown; IsMarked therefore looks the icon up anew.
        Map.UpdateIconSprite(tobb);
        Assert.True(IsMarked());

        bool IsMarked() => Map.IconsOf(IconType.NPC).Find(icon => icon.OwnerCommander == tobb)!.Transform.Find("Selected")!.Owner.ActiveSelf;
    }

    [Fact]
    public void TheCornerNamesThePlaceAndOffersOnlyWhatLeadsSomewhere()
    {
        Frames(70);
        // The full list is compared in order, so a button that leads nowhere here would fail the
        // test as an extra name.
        Assert.Equal(["View", "BtnNorth", "BtnView", "BtnChannel", "BtnWorld"], Widget.Owner.GetComponentsInChildren<Button>().Select(button => button.Name));
        Assert.Contains("Lantern Quay", Texts(Widget));
        Click(Widget, "BtnView");
        Assert.Equal(CameraFreesetType.Quater, Global.GameManager.IngameSetting.CameraFreesetType);
        Assert.NotNull(Find(Widget, "Above"));

        // On Saturdays the forge has lucky hours, also for whom their first second goes by between two frames.
        foreach (var now in new[] { new DateTime(2026, 1, 3, 19, 59, 59), new DateTime(2026, 1, 3, 20, 0, 2) })
        {
            NetworkDevice.SetNow(now);
            Global.GameManager.IngameSetting.IsForgeEnchantProbUpEventTime(true);
        }
        // The clock went from 19:59:59 to 20:00:02, so a check for the exact second of 20:00:00
        // would have told nothing.
        AssertTold("from 20:00 to 22:00");

        // Story mode has no map: pressing the view must open none and must say why.
        Global.GameManager.IngameSetting.SetStoryMode(true, 1);
        Click(Widget, "View");
        Assert.Null(OpenMap);
        AssertTold("no map of this place");
    }
}
