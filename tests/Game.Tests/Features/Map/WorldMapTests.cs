/*
 * Follows the player from the world page to a chapter, to the map of a field and back, and checks
 * what a chapter page locks or warns of and where the short ways lead. `OpenWorld` goes through
 * the button of the map widget, while `OpenChapter` opens a chapter page directly. Tests change
 * the player's record or the game's settings by hand, so a page that is already open has to be
 * refreshed or sent an event before it shows the change. `NamesOn` and `Marked` read the result
 * off the markers.
 */
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;

namespace Game.Tests.Features.Map;

public sealed class WorldMapTests : MapHost
{
    private const int OpensTheCinderpines = 103, Mine = 2;

    private static UIManager Screens => Global.UIManager;

    [Fact]
    public void From_the_world_one_comes_to_a_chapter_to_a_field_and_back_up()
    {
        var world = OpenWorld();
        Assert.Equal(["Lantern Quay"], Marked(world, "Me"));
        Assert.Equal(["Lantern Quay"], Marked(world, "Quest"));
        Click(world, "The Salt Coast");
        var chapter = Assert.IsType<UIChapterMap>(Screens.GetCurScene());
        Assert.Equal(["The Salt Flats", "Bell Rock at Low Tide"], NamesOn(chapter));
        Click(chapter, "The Salt Flats");
        Assert.Contains("The Salt Flats", Texts(OpenMap!));
        Click(OpenMap!, "BtnChapter");
        // The button closes the map and returns to the same chapter page, not to a new one.
        Assert.Equal((true, chapter), (OpenMap == null, Screens.GetCurScene()));
        Hand.Press(Key.Escape);
        FramesUntil(() => Screens.GetCurScene() == world);
        // A town has no chapter page in between: its map opens straight from the world.
        Click(world, "Upper Town");
        Assert.Contains("Anselm Vetch", Texts(OpenMap!));
    }

    [Fact]
    public void A_locked_field_says_why_and_is_open_once_the_quest_is_done()
    {
        var chapter = OpenChapter(2);
        Click(chapter, "The Cinderpines");
        AssertTold("Crab, Seated");
        Hand.Press(Key.Return);
        Assert.Null(OpenMap);
        RecordHost.Player.quest_clear.Add(new t_quest_clear { quest_id = [OpensTheCinderpines] });
        // The quest was written straight into the record, so the open page is told to read it
        // again.
        chapter.Refresh();
        Frames(20);
        Click(chapter, "The Cinderpines");
        Assert.NotNull(OpenMap);
    }

    [Fact]
    public void A_field_warns_who_is_too_strong_for_it_as_soon_as_he_is()
    {
        var chapter = OpenChapter(1);
        Assert.Null(Find(chapter, "BtnGap"));
        RecordHost.Player.character.level = 30;
        // Setting the level alone raises no event; this one lets the open page find out.
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerLevelup, 1);
        Frames(1);
        Click(chapter, "BtnGap");
        Assert.Contains(Screens.GetUI<UITooltipWidget>()!.Owner.GetComponentsInChildren<TextGraphic>(), text => text.Text.Contains("too strong"));
    }

    [Fact]
    public void A_short_way_sends_the_character_there_and_the_panel_stays_as_it_was_left()
    {
        // The first click folds the panel away. It must still be folded when the page is opened
        // anew, and the next click unfolds it.
        Click(OpenWorld(), "BtnShow");
        Hand.Press(Key.Escape);
        FramesUntil(() => Screens.GetCurScene() == null);
        var world = OpenWorld();
        Assert.Null(Find(world, "Panel"));
        Click(world, "BtnShow");
        var ways = Find(world, "Ways")!;
        // Its quest is not done, so the short way is listed but cannot be clicked.
        Assert.False(ways.Owner.GetComponentsInChildren<UIForgeQuickMove>().Single(way => Texts(way).Contains("The Cinderpines")).GetComponent<Button>()!.Interactable);
        Click(ways, "The Salt Flats");
        Click(Screens.GetUI<UIUsePortalMsgPopup>()!, "BtnWalk");
        Frames(1);
        Assert.Equal((true, SaltFlats, true), (Walk.IsAutoMove, Walk.TargetZoneID, Screens.GetCurScene() == null));
    }

    /// <summary>Also who travels by portal whenever he can.</summary>
    [Theory]
    [InlineData(eWorldType.Dungeon, 201, 2)]
    [InlineData(eWorldType.Dungeon, 201, 0)]
    [InlineData(eWorldType.ChallengeTower, 0, 2)]
    [InlineData(eWorldType.Guild, Mine, 2)]
    public void Whoever_is_in_a_battle_reads_that_no_short_way_leads_out(eWorldType battle, int id, int portals)
    {
        Global.EnvironmentSettingManager.SetGamePlay(EnvironmentSettingManager.GamePlay.ZoneMoveUse, portals);
        var here = Global.GameManager.IngameSetting;
        (here.WorldType, here.IngameID) = (battle, id);
        // In a battle this button leads to the world page rather than to a chapter.
        Click(Open(battle, id, here.IngameLevelType), "BtnChapter");
        var world = Assert.IsType<UIWorldMapScene>(Screens.GetCurScene());
        Click(Find(world, "Ways")!, "The Salt Flats");
        AssertTold("In here you find your own way.");
        // Refused before any offer is made: no walk, no popup, and the world page stays open.
        Assert.Equal((false, null, world), (Walk.IsAutoMove, Screens.GetUI<UIUsePortalMsgPopup>(), Screens.GetCurScene()));
    }

    private static string[] NamesOn(Component page) => [.. page.Owner.GetComponentsInChildren<MapMarker>().Select(marker => Find(marker, "Name")!.GetComponent<TextGraphic>()!.Text)];

    /// <summary>
    /// Keeps the markers on which `Find` comes upon the named sign, and returns their names.
    /// </summary>
    private static string[] Marked(Component page, string sign) =>
        [.. page.Owner.GetComponentsInChildren<MapMarker>().Where(marker => Find(marker, sign)).Select(marker => Find(marker, "Name")!.GetComponent<TextGraphic>()!.Text)];

    private UIWorldMapScene OpenWorld()
    {
        Click(Widget, "BtnWorld");
        return Assert.IsType<UIWorldMapScene>(Screens.GetCurScene());
    }

    private UIChapterMap OpenChapter(int chapter)
    {
        var map = Screens.OpenUIScene<UIChapterMap>()!;
        map.SetChapter(chapter);
        Frames(1);
        return map;
    }
}
