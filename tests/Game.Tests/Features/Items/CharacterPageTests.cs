/*
 * Opens the page of the own character with its key in a running town and checks what it shows:
 * name, level, worn pieces, set marks, titles and the figure. Tests change the shared player
 * record, then either call the page's own refresh or hand a change table to the data manager, and
 * run frames before they look. The page and its figure are looked up afresh at each use, since
 * both come and go with the key. Items, sets and titles are taken from the loaded game tables and
 * not from rows made here.
 */
using System.Numerics;
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Features.Map;
using Game.Tests.Ui;
using ZozivuVIR;

namespace Game.Tests.Features.Items;

/// <summary>The page of the own character, opened in the town by its key.</summary>
public sealed class CharacterPageTests : MapHost
{
    private const int Sword = 1010101, OtherSword = 1010102, Armour = 1010201;

    private static PCTables Player => RecordHost.Player;

    /// <summary>
    /// Null while the page is closed, which the first test uses to see that it has gone.
    /// </summary>
    private static UIInventoryCharPage? Page => Global.UIManager.GetUI<UIInventoryCharPage>();

    /// <summary>
    /// Expects exactly one figure slot and throws otherwise, so it cannot be used while a second
    /// character's page is open.
    /// </summary>
    private static ActorObject Figure => Scenes.FindComponents<CharacterUISlot>().Single().CharacterUISlotData.ActorObj!;

    [Fact]
    public void ItsKeyOpensThePageBesideAWorldInUseAndClosesIt()
    {
        // The name contains markup. It has to appear as plain letters, and the check for a text
        // that does not begin with the bracket shows that something precedes the tag.
        Player.character_name.name = "<color=red>Wick";
        Hand.Press(Key.C);
        Frames(20);
        Assert.Contains(Page!.Owner.GetComponentsInChildren<TextGraphic>(), text => text.Text.Contains("color=red>Wick") && !text.Text.StartsWith('<'));
        Assert.True(Global.UIManager.IsWorldInFront);
        Hand.Press(Key.C);
        Frames(20);
        Assert.Null(Page);
        // Inactive slots are searched too, so a figure that was merely hidden would fail the test.
        Assert.Empty(Scenes.FindComponents<CharacterUISlot>(includeInactive: true));
    }

    [Fact]
    public void NewClothesAreSeenOnThePlacesAndOnTheFigure()
    {
        Wear(Sword, Armour);
        Hand.Press(Key.C);
        Frames(20);
        Assert.Equal([Sword, Armour], Shown());
        Wear(OtherSword, Armour);
        // Wear only replaces the record. This call makes the page read it again and dress the
        // figure anew.
        Page!.ChangeStat([]);
        Frames(20);
        Assert.Equal([OtherSword, Armour], Shown());
        Assert.Contains(Figure.appearInfo!._partsDataList, part => part._partsItemId == OtherSword);
    }

    /// <summary>One plays on beside the page.</summary>
    [Fact]
    public void AHigherLevelAndAnotherNameAreSeenAtOnce()
    {
        Hand.Press(Key.C);
        Frames(20);
        // The level is raised on a copy, so the player's own record keeps its old value until the
        // change table is handed over.
        var changes = PCTables.Create();
        (changes.character, changes.character_name) = (Player.character.CopyTable()!, new t_character_name { name = "Wick" });
        changes.character.level = 37;
        // The flag marks a record as changed, and both the character and the name need it.
        foreach (var record in (t_game[])[changes.character, changes.character_name]) record.eflag = eDirtyFlag.UPDATE;
        Global.DataManager.GameDataTable = changes;
        Frames(2);
        Assert.Contains("Wick", Texts(Page!));
        Assert.Contains(Texts(Page!), static text => text.Contains("37"));
    }

    /// <param name="wasHidden">As screens are while others lie over them.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheFigureAnswersWhoTapsIt(bool wasHidden)
    {
        Hand.Press(Key.C);
        Frames(20);
        // Hiding and showing the page must leave the figure able to react, so the same tap is
        // tried after both.
        if (wasHidden)
        {
            Page!.Owner.SetActive(false);
            Frames(2);
            Page.Owner.SetActive(true);
            Frames(20);
        }
        var body = Figure.Owner.GetComponentInChildren<Animator>()!;
        // The animation state before the tap is kept, because any other state afterwards counts as
        // an answer.
        var before = body.CurrentState().NameHash;
        Click(Page!, "Figure");
        Frames(20);
        Assert.NotEqual(before, body.CurrentState().NameHash);
    }

    [Fact]
    public void TheFigureDoesNotStayInTheLastPoseOfItsCheer()
    {
        Hand.Press(Key.C);
        Frames(20);
        var touch = Scenes.FindComponent<CharacterTouchReaction>()!;
        // All three body parts get the same trigger, so the reaction does not depend on which part
        // the click hits.
        touch.BodyTriggerName = touch.PelvisTriggerName = touch.SpineTriggerName;
        Click(Page!, "Figure");
        // Long enough for the reaction to end; the figure must then be back in its idle state.
        Frames(200);
        Assert.Equal(CharacterAnimatorHash.SelectIdle, Figure.Owner.GetComponentInChildren<Animator>()!.CurrentState().NameHash);
    }

    [Fact]
    public void SomebodyElsesFigureStandsInAPictureOfItsOwn()
    {
        Hand.Press(Key.C);
        Frames(20);
        Global.UIManager.OpenUI<UIOtherCharacterProfilePage>(false)!.SetCharacterData(Player);
        Frames(20);
        var slots = Scenes.FindComponents<CharacterUISlot>();
        // Each camera is tested against every figure and must see exactly one. Two figures
        // standing at the same place would give 2 for both.
        Assert.Equal([1, 1], slots.ConvertAll(slot => slots.Count(other => Sees(slot._Camera, other.CharacterUISlotData.ActorObj!))));

        // Tests a point one unit above the figure's position. It must lie in front of the camera,
        // with Z above 0, and inside the picture's width and height.
        static bool Sees(Camera camera, ActorObject body) => camera.WorldToScreen(body.Transform.Position + Vector3.UnitY) is { X: > 0, Y: > 0, Z: > 0 } place
            && place.X < camera.PixelWidth && place.Y < camera.PixelHeight;
    }

    [Fact]
    public void PiecesOfASetAreMarkedOnceThreeAreWorn()
    {
        // Looks for the first set with pieces for at least three different slots. Keeping one
        // piece for each slot avoids wearing two in the same place.
        var set = TBL.ItemTable.EquipItem.Array_.Where(static row => row.SetID > 0).GroupBy(static row => row.SetID)
            .Select(static pieces => pieces.DistinctBy(static row => row.EquipSlot).ToList()).First(static pieces => pieces.Count >= 3);
        Frames(1);
        Hand.Press(Key.C);
        foreach (var count in (int[])[2, 3])
        {
            Wear([.. set.Take(count).Select(static row => row.ID)]);
            Page!.ChangeStat([]);
            // Two pieces give no mark at all; with three, each of them is marked.
            Assert.Equal(count == 3 ? 3 : 0, Page.Owner.GetComponentsInChildren<Rect>().Count(static rect => rect.Name == "OfSet"));
        }
    }

    [Fact]
    public void TheTitlesAreShownFromANewOneOn()
    {
        var titles = TBL.Title.TitleTable.Array_.Where(static row => row.MaintainType == eTitleMaintainType.None).Select(static row => row.TitleID).Order().ToList();
        // A title record holds a fixed number of ids, so the titles are split into blocks of that
        // length. A shorter last block leaves its remaining entries at 0.
        Player.title = [.. titles.Chunk(new t_title().title_id.Length).Select(static some =>
        {
            var block = new t_title();
            some.CopyTo(block.title_id, 0);
            return block;
        })];
        // All titles but the last are noted as known, so the one with the highest id is the only
        // new one.
        GameNotificationManager.UpdateTitleInfo(titles[..^1]);
        Global.UIManager.OpenUI<UICharacterStatInfoPopup>(false)!.SetTab(UICharacterStatInfoPopup.CharacterInfoTabType.Title);
        Frames(2);
        var news = Scenes.FindComponents<UICharacterTitleListItem>().Find(static row => row.Transform.Find("Dot")!.Owner.Active)!;
        var view = news.GetComponentInParent<ScrollView>()!.Viewport;
        // The row with the dot must lie inside the visible part of the list, which shows that the
        // list was scrolled to it.
        Assert.True(view.ContainsScreenPoint(OnScreen(news.Rect), view.GetComponentInParent<Canvas>()!.Root.Camera));
    }

    [Fact]
    public void EveryTitleHasRoomBesideTheLevel()
    {
        Hand.Press(Key.C);
        Frames(20);
        // The title button is found as a sibling of the one shown without a title, and the row
        // named Who sets the right limit.
        var (button, row) = (Find(Page!, "BtnNoTitle")!.Transform.Parent!.Find("BtnTitle")!, Find(Page!, "Who")!);
        foreach (var title in TBL.Title.TitleTable.Array_)
        {
            Player.character.title_id = title.TitleID;
            Page!.RefreshTitle();
            Frames(1);
            var (rect, label) = (button.Owner.GetComponent<Rect>()!, button.Owner.GetComponentInChildren<TextGraphic>()!);
            // Two things must hold for each title: its text fits the label, and the button ends
            // within the row, with one unit allowed for rounding. The text is given as message to
            // name the title that fails.
            Assert.True(label.PreferredWidth <= label.Rect.Width && OnScreen(rect, rect.Max).X <= OnScreen(row, row.Max).X + 1, label.Text);
        }
    }

    /// <summary>
    /// Replaces everything worn. The item id doubles as unique id, so the same item must not be
    /// passed twice.
    /// </summary>
    private static void Wear(params int[] items) =>
        Player.equipment = [.. items.Select(static id => new t_equip_item { item_id = id, item_uid = (ulong)id })];

    private static List<int> Shown() => Page!.Owner.GetComponentsInChildren<ItemSlot>().ConvertAll(static slot => slot.GetItemID());
}
