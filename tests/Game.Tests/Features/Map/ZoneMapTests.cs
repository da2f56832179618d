/*
 * Covers the large map of a zone: opening and closing it, the lists beside it, walking to a
 * person, place or gate chosen on it, and whether its texts fit. Most tests open the map with the
 * M key, or with `Open` for any other zone, and then click rows in `List` or points on the
 * minimap. The outcome is read from `Walk`, which holds the kind of target and its zone, and from
 * `Dots`, which holds the way as drawn. Walks and changes of zone take many frames, so tests wait
 * for a state with `FramesUntil` before they check it.
 */
using System.Numerics;
using DB.game;
using Engine.UI;
using Game.Tests.Frame;
using Game.Tests.Ui;
using Shared;
using TBL.WorldMap;
using static Game.AutoMoveManager;

namespace Game.Tests.Features.Map;

public sealed class ZoneMapTests : MapHost
{
    private static Component List => Find(OpenMap!, "Field")!;

    /// <summary>
    /// The page counts as shown as long as the canvas of the HUD is enabled.
    /// </summary>
    private static bool IsPageShown => Global.UIManager.hud!.GetComponent<Canvas>()!.Enabled;

    /// <summary>
    /// Empty when no way is drawn; otherwise the positions on the map, in the order of the images.
    /// </summary>
    private static List<Vector2> Dots => OpenMap!.GetComponentInChildren<ExpandMapPath>()!.Owner.GetComponentsInChildren<Image>().ConvertAll(dot => dot.Rect.AnchoredPosition);

    [Fact]
    public void AClickOrTheKeyOpensItAndEitherKeyBringsThePageBack()
    {
        // Each way of opening is paired with the other way of closing: a map opened by click is
        // closed with M, one opened with M is closed with Escape.
        foreach (var (open, close) in ((Action, Key)[])[(() => Click(Widget, "View"), Key.M), (() => Hand.Press(Key.M), Key.Escape)])
        {
            open();
            Assert.True(OpenMap && !IsPageShown);
            Hand.Press(close);
            Assert.True(OpenMap == null && IsPageShown);
        }
        Assert.False(Global.UIManager.HasMsgPopup);
    }

    /// <summary>Among them the longest; none is cut off.</summary>
    [Fact]
    public void QuestsThatLeadThereAreNamedInFull()
    {
        Hand.Press(Key.M);
        var slot = OpenMap!.Transform.Find("Box/View/Quests/First")!.GetComponent<UIExpandMapQuestInfoSlot>()!;
        slot.Owner.SetActive(true);
        foreach (var quest in TBL.Quest.QuestGroup.Array_.Where(static quest => quest.TaskID.Length > 0))
        {
            slot.SetData(new t_quest { id = quest.QuestID });
            // Lays out the new text first; without it the widths below would not belong to this
            // quest.
            Canvas.UpdateAll();
            Assert.All(slot.Owner.GetComponentsInChildren<TextGraphic>(), static text => Assert.True(text.PreferredWidth <= text.Rect.Width, text.Text));
        }
    }

    [Fact]
    public void OpeningTimesAreToldInFull()
    {
        Hand.Press(Key.M);
        var hours = OpenMap!.Transform.Find("Box/View/Hours")!.GetComponent<ExpandMapHours>()!;
        foreach (var schedule in ZoneScheduler.Array_)
            foreach (var window in OpeningWindow.OfWeek(schedule, NetworkDevice.Now))
            {
                // The opening time of the window is passed as the current time, so every window of
                // the week gets its turn.
                hours.Show(schedule, window.Opens);
                Canvas.UpdateAll();
                Assert.Empty(CutText.Among(hours.Owner.GetComponentsInChildren<TextGraphic>()));
            }
    }

    /// <summary>Who unfolds the week meanwhile reads on.</summary>
    [Fact]
    public void WhoWaitsForTheTideBeforeTheMapReadsThatItHasCome()
    {
        // A Wednesday, one minute before the zone opens. The clock then moves to a minute after
        // opening and to a minute after closing, with the map open all the while.
        NetworkDevice.SetNow(new DateTime(2026, 12, 2, 19, 59, 0));
        var hours = Open(eWorldType.HuntingField, BellRock).Transform.Find("Box/View/Hours")!;
        Assert.Equal("Closed at the moment", Summary());
        Click(hours, "Now");
        NetworkDevice.SetNow(new DateTime(2026, 12, 2, 20, 1, 0));
        Frames(2);
        // The summary has changed, but the week unfolded by the click must not fold up again.
        Assert.Equal(("Wednesday 20:00 to 22:00", true), (Summary(), hours.Find("Week")!.Owner.ActiveSelf));
        NetworkDevice.SetNow(new DateTime(2026, 12, 2, 22, 1, 0));
        Frames(2);
        Assert.Equal("Closed at the moment", Summary());

        string Summary() => hours.Find("Now/Text")!.GetComponent<TextGraphic>()!.Text;
    }

    [Fact]
    public void TheCharacterWalksToWhomThePlayerChoosesAndTheMapShowsTheWay()
    {
        Hand.Press(Key.M);
        Click(List, "People");
        Click(List, "Tobb");
        Assert.NotEmpty(Dots);
        // While a walk is on, this button ends it, and the dots go with it.
        Click(List, "BtnFollowing");
        Assert.False(Walk.IsAutoMove);
        Assert.Empty(Dots);

        Click(List, "Tobb");
        // Lets the walk get going first, so that what is allocated once at its start is not
        // measured.
        Frames(120);
        var allocated = new long[101];
        for (var i = 0; i < allocated.Length; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            // Ticks the host directly, so that nothing but the game's own frame lies between the
            // two readings.
            Host.Tick();
            allocated[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // Had the walk ended during the measurement, the figures would partly be those of someone
        // standing still.
        Assert.True(Walk.IsAutoMove);
        // Index 50 of 101 sorted values is the median, so at least 51 frames must allocate
        // nothing; a few others may.
        Assert.Equal(0, allocated.Order().ElementAt(allocated.Length / 2));

        FramesUntil(() => !Walk.IsAutoMove);
        Frames(1);
        // Arriving means coming within 2.5 units of the person, not standing on the same spot.
        Assert.InRange(Vector3.Distance(Own.GetPosition(), Global.ObjectManager.FindByNID<NonPlayer>(Tobb)!.GetPosition()), 0, 2.5f);
        Assert.True(OpenMap);
        Assert.Empty(Dots);
    }

    [Fact]
    public void ATapLeadsToTheGroundOrTheGateUnderItAndNotIntoTheSea()
    {
        Hand.Press(Key.M);
        // A point in the sea starts no walk and makes the notice fully visible.
        Tap(new Vector3(-20, 0, -15));
        Assert.False(Walk.IsAutoMove);
        Assert.Equal(1, Find(OpenMap!, "NoGround")!.GetComponent<CanvasGroup>()!.Alpha);

        Tap(new Vector3(2, 0, 48));
        Assert.Equal(TargetType.Position, Walk.AutoMoveTargetType);
        // The tap carries no height, yet the target lies at about 3: the height comes from the
        // ground under the point.
        Assert.InRange(Vector3.Distance(new Vector3(2, 3, 48), Walk.AutoMoveTargetPosition), 0, 0.2f);

        // Close enough to the gate to mean it, so the target becomes the portal and the zone
        // behind it instead of a position.
        Tap(new Vector3(0.5f, 0, 54));
        Assert.Equal((TargetType.Portal, UpperTown), (Walk.AutoMoveTargetType, Walk.TargetZoneID));
        Assert.NotNull(Find(List, "BtnFollowing"));
        // The zone changes before the arrival is complete, so both are waited for.
        FramesUntil(() => Zone == UpperTown && World.Towns.OfflineLogin.IsInTown);
        Assert.True(OpenMap == null && IsPageShown && !Walk.IsAutoMove);
        Assert.Contains("Upper Town", Texts(Widget));

        // Turns a place in the world into a point on the map and then into a point on the screen.
        void Tap(Vector3 place) => Click(OnScreen(OpenMap!.Minimap.BGTransform, OpenMap.Minimap.CalcWorldToUIPos(place)));
    }

    [Fact]
    public void AChestIsWalkedUpToAndOffersItself()
    {
        const int Chest = 5102, Number = 4712;
        var place = new Vector3(14, 0, 24);
        // Handed to the handler for objects that join over the network, since the chest is not
        // part of the town.
        Town.BaseGameMgr!.OnNetJoinPlayer(new MultiGame.NetPropObject { networkSceneID = Number, type = MultiGame.eObjectType.PROP, tblID = Chest, position = place, enabled = true });
        Frames(2);
        Hand.Press(Key.M);
        Click(OnScreen(OpenMap!.Minimap.BGTransform, OpenMap.Minimap.CalcWorldToUIPos(place)));
        Assert.True(Walk.IsAutoMove);
        FramesUntil(() => !Walk.IsAutoMove);
        Hand.Press(Key.Escape);
        Frames(5);
        // Compared by the number given on joining, 4712, which tells this one chest apart; 5102
        // only names its kind.
        Assert.Equal(Number, Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl)!.InteractObject?.GetNetworkSceneID());
    }

    [Fact]
    public void DotsKeepTheirDistanceAroundCorners()
    {
        Hand.Press(Key.M);
        var map = OpenMap!.Minimap;
        // The way is given from goal to start and is 5 units long: 3 up to the corner and 2 beyond
        // it. Dots lie 2.5 apart along the way, so they fall at 0, at 2.5 just before the corner,
        // and at 5, which is 2 past it. The corner itself gets none.
        OpenMap.GetComponentInChildren<ExpandMapPath>()!.Show(map, [new(2, 0, 3), new(0, 0, 3), Vector3.Zero]);
        Assert.Equal(((Vector3[])[Vector3.Zero, new(0, 0, 2.5f), new(2, 0, 3)]).Select(map.CalcWorldToUIPos), Dots);
    }

    [Fact]
    public void TheMapOfAnotherZoneLeadsThereAndMakesRoom()
    {
        var map = Open(eWorldType.Town, UpperTown);
        Assert.NotSame(Town.MinimapSettingData.MinimapBG, Assert.IsType<Texture>(map.Minimap.MinimapSetting!.MinimapBG));
        Assert.Contains("Anselm Vetch", Texts(map.Minimap));
        // On the map of another zone a click on the ground starts no walk.
        Click(OnScreen(map.Minimap.BGTransform));
        Assert.False(Walk.IsAutoMove);

        Click(List, "People");
        Click(List, "Anselm Vetch");
        // An offer to go by portal may come up first; it is declined so that the walk can be
        // checked either way.
        if (Global.UIManager.GetUI<UIUsePortalMsgPopup>() is { } offer) Click(offer, "BtnWalk");
        // The target is already the person in the other zone, although the character has not left
        // this one.
        Assert.Equal((TargetType.Npc, UpperTown, 1012), (Walk.AutoMoveTargetType, Walk.TargetZoneID, Walk.AutoMoveTargetId));
        Assert.True(OpenMap == null && IsPageShown);
        AssertTold("Anselm Vetch in Upper Town");

        // Ended here, so that the last assert can show that the closed zone started no walk of its
        // own.
        Walk.StopAutoMove();
        Click(Open(eWorldType.HuntingField, BellRock), "BtnGo");
        AssertTold("This zone opens when");
        Assert.False(Walk.IsAutoMove);
    }

    [Fact]
    public void OneArrivesWhereOneComesThrough()
    {
        var ingame = Global.GameManager.IngameSetting;
        Assert.Equal(new Vector3(0, 0, -29), ZoneTravel.ArrivalIn(eWorldType.Town, UpperTown));
        // The place of arrival depends on the zone one comes from, which is read from the
        // settings. The id is changed to ask for the way back and then restored.
        ingame.IngameID = UpperTown;
        Assert.Equal(new Vector3(0, 3, 46.8f), ZoneTravel.ArrivalIn(eWorldType.Town, Harbour));
        ingame.IngameID = Harbour;
    }

    [Fact]
    public void AGateOfAnotherZoneIsWalkedThrough()
    {
        ZoneTravel.WalkToPortal(UpperTown, new Vector3(0, 0, -39), Harbour, eWorldType.Town);
        // Both waits are needed, in this order: the character starts in the harbour, so waiting
        // for the harbour alone would be over at once.
        FramesUntil(() => Zone == UpperTown && World.Towns.OfflineLogin.IsInTown);
        FramesUntil(() => Zone == Harbour && World.Towns.OfflineLogin.IsInTown);
        Assert.False(Walk.IsAutoMove);
    }

    [Fact]
    public void AFieldListsEachKindOfMonsterWithItsPlacesAndItems()
    {
        var map = Open(eWorldType.HuntingField, SaltFlats);
        Click(List, "Monsters");
        var places = Global.DataManager.LevelDesignData.GetSpawnerList(eWorldType.HuntingField, SaltFlats, -1, MultiGame.eObjectType.MONSTER);
        // Several places can share one kind of monster, and the list has one row for each kind.
        Assert.Equal(places.DistinctBy(place => place._tblID).Count(), List.Owner.GetComponentsInChildren<UIExpandMapRow>().Count);

        Click(List, "BtnPosition");
        // The first button belongs to the first row, and the map must show as many icons as that
        // kind has places.
        Assert.Equal(places.Count(place => place._tblID == places[0]._tblID), map.Minimap.IconsOf(UIMinimap.IconType.Monster).Count);
        // At once, it would be the second half of a double click.
        Frames(20);
        Click(List, "BtnPositioning");
        Assert.Empty(map.Minimap.IconsOf(UIMinimap.IconType.Monster));

        Click(List, "BtnObtainItems");
        Assert.NotEmpty(map.Owner.GetComponentsInChildren<UIItemRewardContainer>());
        Assert.Equal(eItemGroupType.Equipment, UIExpandMapObtainItemList.ItemsOf(eWorldType.HuntingField, SaltFlats, places[0]._tblID).First().ItemGroupType);
        // Escape closes only the list of items: the map behind it is still open, with no row
        // selected.
        Hand.Press(Key.Escape);
        Assert.Empty(OpenMap!.Owner.GetComponentsInChildren<UIItemRewardContainer>());
        Assert.Null(Find(List, "Selected"));

        // Some are stronger or weaker than the field.
        map.SetMapInfo(eWorldType.HuntingField, Noonrain, -1, openFromMinimap: false);
        Frames(1);
        Assert.Superset(new HashSet<string> { "Lv. 14", "Lv. 19" }, Texts(List).ToHashSet());
    }

    [Fact]
    public void NamesStayWholeAtTheEdgeOfTheMapAndOffOtherIcons()
    {
        foreach (var zone in (int[])[SaltFlats, Noonrain])
        {
            var map = Open(eWorldType.HuntingField, zone).Minimap;
            Frames(2);
            var names = map.Owner.GetComponentsInChildren<UIMinimapIcon>().FindAll(static icon => icon.NameText is { Text.Length: > 0 });
            Assert.NotEmpty(names);
            var half = map.GetComponent<Rect>()!.Width / 2;
            // Positions count from the middle of the map, so the middle of a name plus half its
            // width must stay within half the map. On a map 400 wide, a name 80 wide may lie at
            // most 160 from the middle.
            Assert.All(names, icon => Assert.True(MathF.Abs(icon.Rect.AnchoredPosition.X + icon.NameText!.Rect.AnchoredPosition.X) + icon.NameText.PreferredWidth / 2 <= half, icon.NameText.Text));
            Assert.All(names, icon => Assert.DoesNotContain(names, other => other != icon && Hides(icon, other)));
            Hand.Press(Key.Escape);
        }

        static bool Hides(UIMinimapIcon named, UIMinimapIcon other)
        {
            // True when the middle of the other icon falls inside the box of this name, half its
            // width to each side and half its height up and down.
            var way = Vector2.Abs(named.Rect.AnchoredPosition + named.NameText!.Rect.AnchoredPosition - other.Rect.AnchoredPosition);
            return way.X < named.NameText.PreferredWidth / 2 && way.Y < named.NameText.Rect.Height / 2;
        }
    }

    /// <summary>In the harbour they stand close together.</summary>
    [Fact]
    public void NamesMakeWayForEachOther()
    {
        foreach (var (world, zone) in ((eWorldType, int)[])[(eWorldType.Town, Harbour), (eWorldType.Town, UpperTown), (eWorldType.HuntingField, SaltFlats), (eWorldType.HuntingField, Noonrain)])
        {
            var names = Open(world, zone).Minimap.Owner.GetComponentsInChildren<UIMinimapIcon>().FindAll(static icon => icon.NameText is { Text.Length: > 0 });
            Assert.All(names, one => Assert.DoesNotContain(names, other => other != one && Covers(one, other)));
            Hand.Press(Key.Escape);
        }

        static bool Covers(UIMinimapIcon one, UIMinimapIcon other)
        {
            // Two names overlap when their middles are closer than half the sum of their widths
            // and also closer than one height. Names 60 and 40 wide are clear of each other from
            // 50 apart sideways, or from one height apart up or down.
            var way = Vector2.Abs(one.Rect.AnchoredPosition + one.NameText!.Rect.AnchoredPosition - other.Rect.AnchoredPosition - other.NameText!.Rect.AnchoredPosition);
            return way.X < (one.NameText.PreferredWidth + other.NameText.PreferredWidth) / 2 && way.Y < one.NameText.Rect.Height;
        }
    }

    [Fact]
    public void WhereNobodyIsListedItPromisesNoWalkToNames()
    {
        const string Names = "Choose a name", Places = "Choose a place";
        var here = Global.GameManager.IngameSetting;
        Assert.Contains(Texts(Open(here.WorldType, here.IngameID, here.IngameLevelType)), text => text.StartsWith(Names, StringComparison.Ordinal));
        Hand.Press(Key.Escape);
        foreach (var (world, id) in ((eWorldType, int)[])[(eWorldType.Guild, 1), (eWorldType.Velmarch, 1)])
        {
            (here.WorldType, here.IngameID) = (world, id);
            // The settings were moved to the same area just before, so this is the map of where
            // one stands; that alone would allow walking, but there are no names to choose.
            var words = Texts(Open(world, id, here.IngameLevelType));
            Assert.Contains(words, text => text.StartsWith(Places, StringComparison.Ordinal));
            Assert.DoesNotContain(words, text => text.StartsWith(Names, StringComparison.Ordinal));
            Hand.Press(Key.Escape);
        }
    }

    [Fact]
    public void EveryKindOfAreaOpensWithEveryTab()
    {
        var dungeon = TBL.DungeonTable.DungeonInfo.Array_[0].DungeonID;
        foreach (var (world, id, level) in ((eWorldType, int, int)[])
            [(eWorldType.Dungeon, dungeon, 0), (eWorldType.Raid, dungeon, 9), (eWorldType.Guild, 1, -1), (eWorldType.DailyDungeon, 1, -1), (eWorldType.Town, 4711, -1)])
        {
            var map = Open(world, id, level);
            // All tabs are built one after the other on the same open map, so what one leaves
            // behind meets the next.
            foreach (var tab in (int[])[1, 2, -1, 0]) map.InitializeObjectList(tab);
            // Checked both ways: a boss is shown in dungeons and raids and must be missing
            // everywhere else.
            Assert.Equal(world is eWorldType.Dungeon or eWorldType.Raid, Find(map, "Boss") != null);
            if (world == eWorldType.Guild) Assert.Equal((true, null), (Find(map, "NameOnly") != null, Find(map, "BtnFollow")));
            Hand.Press(Key.Escape);
        }
        // Failures that are only logged would not stop the loop, so the log is searched at the
        // end.
        Assert.DoesNotContain(Logged, entry => entry.Kind is LogKind.Exception or LogKind.Error);
    }
}
