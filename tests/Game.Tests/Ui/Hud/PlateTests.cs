/*
 * Puts characters into a small world before a fixed camera and checks the plates the HUD hangs
 * above them: whose they are, what they say, how far they reach and where they find room. Tests
 * enter characters through the meadow, let frames run so that the plates are filled and placed,
 * and then ask Plates for the widget of an owner. AreaOf turns a plate into a rectangle, or into
 * an empty one when it has faded out, and the tests on room compare these rectangles.
 */
using System.Numerics;
using Engine.UI;
using Game.Tests.World.Commanders;
using MultiGame;

namespace Game.Tests.Ui.Hud;

/// <summary>What stands above heads, and who sees it.</summary>
public sealed class PlateTests : CharacterHost
{
    private const int Maud = 1001, TideCrab = 2001;

    private readonly Meadow _meadow;

    /// <summary>
    /// The HUD is opened and initialised before anyone enters, as plates are looked up in it. The
    /// camera stands at z = -8 and looks towards growing z, so a character at z = 4 is 12 units
    /// ahead of it and in view.
    /// </summary>
    public PlateTests()
    {
        Global.UIManager.OpenHUD<UITownHUD>();
        Global.UIManager.hud!.Init();
        _meadow = new Meadow();
        _meadow.EnterOwn();
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.IsMain = true;
        camera.Transform.Position = new Vector3(0, 3, -8);
        camera.Transform.LookAt(new Vector3(0, 1, 4));
    }

    private static IngameHudManagerWidget Plates => Global.UIManager.FindChildHUD<IngameHudManagerWidget>(eHUDName.ObjectHUD)!;

    [Fact]
    public void Everybody_has_one_plate_with_name_and_title_which_the_next_takes_over()
    {
        var maud = _meadow.Enter<NonPlayer>(_meadow.PersonOf(Maud, new Vector3(1, 0, 4)));
        var crab = _meadow.Enter<Monster>(_meadow.MonsterOf(TideCrab, new Vector3(-1, 0, 4)));
        Frames(5);
        var plate = Plates.GetWidget(maud)!;
        // Asking again for an owner who has a plate must keep that plate and not make a second
        // one.
        Plates.CreateIngameHud(maud);
        Assert.Same(plate, Plates.GetWidget(maud));
        Assert.Equal(("Maud Tallow", "Lamplighter"), (TextOf(plate, "Info/Names/Row/Name"), TextOf(plate, "Info/Names/SubName")));
        // A person's name shows from the start, a monster's only after ShowDisplayName.
        Assert.Equal([true, false], new Commander[] { maud, crab }.Select(owner => IsShown(Plates.GetWidget(owner)!, "Info/Names/Row/Name")));

        Plates.ShowDisplayName(crab, true);
        // The gauge is switched on just before the plate is given up, so that the next owner would
        // show whatever had been left on it.
        Plates.ShowRecoveryGauge(maud, true);
        Plates.DestroyHpGauge(maud);
        var osk = _meadow.Enter<NonPlayer>(_meadow.PersonOf(1002, new Vector3(1, 0, 4)));
        Frames(5);
        // The very same widget now serves the newcomer, with his name in it and without the help
        // sign.
        Assert.Same(plate, Plates.GetWidget(osk));
        Assert.False(IsShown(plate, "Info/Help"));
        Assert.Equal((true, "Osk Brannick"), (IsShown(Plates.GetWidget(crab)!, "Info/Names/Row/Name"), TextOf(plate, "Info/Names/Row/Name")));
    }

    /// <summary>
    /// At 10 both name and speech show, at 20 only the name, at 35 neither. Speech thus ends
    /// somewhere between 10 and 20 and names between 20 and 35. With the setting at 0 the name is
    /// gone even at 10, while speech is still seen.
    /// </summary>
    [Theory]
    [InlineData(10, 1, true, true)]
    [InlineData(20, 1, true, false)]
    [InlineData(10, 0, false, true)]
    [InlineData(35, 1, false, false)]
    public void Names_and_speech_reach_only_so_far(float distance, int namesOthers, bool namedExpected, bool heardExpected)
    {
        Global.EnvironmentSettingManager.SetGamePlay(EnvironmentSettingManager.GamePlay.OtherUserName, namesOthers);
        var other = _meadow.Enter<Player>(_meadow.PlayerOf(eCharacterClassType.Nimsa, new Vector3(0, 0, distance)));
        Frames(20);
        Plates.ShowHUD(other, true);
        // A party message from the same character must not raise the bubble, as only local chat
        // does.
        Plates.OnChannelChatLocal(new ChatMessage { chatType = eChatType.Party, character_uid = ((NetPlayer)other._peerInfo!).CharacterUID, message = "unheard" });
        Frames(1);
        var plate = Plates.GetWidget(other)!;
        Assert.False(IsShown(plate, "Info/Bubble"));
        Plates.OnChannelChatLocal(new ChatMessage { chatType = eChatType.Local, character_uid = ((NetPlayer)other._peerInfo!).CharacterUID, message = "Ahoy!" });
        Frames(1);
        Assert.Equal((namedExpected, heardExpected), (IsShown(plate, "Info/Names/Row/Name"), IsShown(plate, "Info/Bubble")));
        // The words are written into the bubble even where distance keeps it hidden.
        Assert.Equal("Ahoy!", TextOf(plate, "Info/Bubble/Text"));
    }

    [Fact]
    public void Plates_of_a_crowd_stand_clear_of_each_other_and_do_not_tremble()
    {
        var people = new List<NonPlayer>();
        // Six people stand 0.05 apart sideways and 0.2 in depth, from z = 6 to z = 7, so their
        // plates all want nearly the same spot.
        for (var i = 0; i < 6; i++) people.Add(_meadow.Enter<NonPlayer>(_meadow.PersonOf(Maud, new Vector3(i * 0.05f, 0, 6 + i * 0.2f))));
        // With their routines stopped, none of these can stir the people while the places are
        // compared.
        foreach (var person in people) person.StopAllRoutines();
        Frames(90);
        var places = people.ConvertAll(AreaOf);
        // A plate without room has an empty area, where both corners are equal, so this counts the
        // visible ones. Some must give way, but more than one has to stay.
        Assert.InRange(places.Count(place => place.Min.X < place.Max.X), 2, 4);
        // Two areas cover each other only if they overlap in width and in height at once. The
        // comparisons are strict, so touching edges are allowed.
        for (var i = 0; i < places.Count; i++)
            for (var other = i + 1; other < places.Count; other++)
                Assert.False(places[i].Min.X < places[other].Max.X && places[other].Min.X < places[i].Max.X
                    && places[i].Min.Y < places[other].Max.Y && places[other].Min.Y < places[i].Max.Y, $"{i} and {other} cover each other.");
        Frames(20);
        // The places are compared exactly: even a tiny shift within 20 frames counts as trembling.
        Assert.Equal(places, people.ConvertAll(AreaOf));
    }

    [Fact]
    public void A_plate_gives_way_to_the_map_above_it()
    {
        var maud = _meadow.Enter<NonPlayer>(_meadow.PersonOf(Maud, new Vector3(0, 0, 6)));
        Frames(90);
        var (min, max) = AreaOf(maud);
        Assert.True(min.X < max.X);

        var map = (Rect)Global.UIManager.hud!.Transform.FindBelow("Minimap")!;
        var middle = map.ToWorld(new Vector3((map.Min + map.Max) / 2, 0));
        // The map is moved by the way from its own middle to the middle of the plate. With the
        // map's middle at (10, 5) and the plate's at (4, 2) that is (-6, -3). Z is taken from the
        // map itself, so its depth stays as it was.
        map.Position += new Vector3((min + max) / 2, middle.Z) - middle;
        Frames(90);
        Assert.Equal(default, AreaOf(maud));
    }

    [Fact]
    public void A_plate_gives_way_to_quests_but_not_to_the_room_for_more()
    {
        var maud = _meadow.Enter<NonPlayer>(_meadow.PersonOf(Maud, new Vector3(0, 0, 6)));
        Frames(90);
        var (min, max) = AreaOf(maud);
        var quests = (Rect)Global.UIManager.hud!.Transform.FindBelow("Quests")!;
        // The point laid upon the plate is 40 units in from the Min.Y edge of the quest panel, a
        // stretch that is still empty. The plate must therefore stay until a quest fills the list.
        var end = quests.ToWorld(new Vector3((quests.Min.X + quests.Max.X) / 2, quests.Min.Y + 40, 0));
        quests.Position += new Vector3((min + max) / 2, end.Z) - end;
        Frames(90);
        Assert.NotEqual(default, AreaOf(maud));
        ((Rect)quests.Find("Panel/List/Viewport/Content")!).Add<Image>("Quest").Rect.SizeDelta = new Vector2(320, 130);
        Frames(90);
        Assert.Equal(default, AreaOf(maud));
    }

    [Fact]
    public void Plates_lie_below_popups_and_go_with_the_page()
    {
        var maud = _meadow.Enter<NonPlayer>(_meadow.PersonOf(Maud, new Vector3(0, 0, 4)));
        Global.UIManager.OpenUI<UINoticePopup>(false);
        Frames(30);
        // What takes taps is found in the order in which it is seen.
        var mark = ((Rect)Plates.GetWidget(maud)!.Transform).Add<Image>("Mark");
        // The mark must be found by itself, whatever the groups of the plate above it say about
        // hits.
        mark.Owner.AddComponent<CanvasGroup>().IgnoresParents = true;
        // Intersect keeps the order of the hits, so this checks the order too: the parts of the
        // popup come before the mark on the plate.
        Assert.Equal(["Box", "Dim", "Mark"], SeenAtMark().Intersect(["Mark", "Dim", "Box"]));
        Global.UIManager.hud!.ForceHide();
        Assert.DoesNotContain("Mark", SeenAtMark());

        // Runs one frame so that the last change has taken effect, then gives the names of all
        // that is hit at the middle of the mark, in the order of the hits.
        IEnumerable<string> SeenAtMark()
        {
            Frames(1);
            var hits = new List<SceneObject>();
            Host.Pointer.FindHits(Hand.MiddleOf(Plates.GetWidget(maud)!, "Mark"), hits);
            return hits.Select(hit => hit.Name);
        }
    }

    /// <summary>Empty where there was no room for the plate.</summary>
    private static (Vector2 Min, Vector2 Max) AreaOf(Commander owner)
    {
        // A plate without room is faded and not switched off, so its alpha decides. Below 0.05 it
        // counts as gone, and the empty area is what the tests compare with default.
        if (Plates.GetWidget(owner)!.Transform.Find("Info")!.Owner.GetComponent<CanvasGroup>()!.Alpha < 0.05f) return default;
        var corners = new Vector3[4];
        ((Rect)Plates.GetWidget(owner)!.Transform.Find("Info")!).GetWorldCorners(corners);
        // Corners 0 and 2 lie opposite each other, which is enough to describe the rectangle.
        return (new Vector2(corners[0].X, corners[0].Y), new Vector2(corners[2].X, corners[2].Y));
    }

    private static bool IsShown(IngameHudWidget plate, string path) => plate.Transform.Find(path)!.Owner.Active;

    private static string TextOf(IngameHudWidget plate, string path) => plate.Transform.Find(path)!.Owner.GetComponent<TextGraphic>()!.Text;
}
