/*
 * Checks small controls that have little to do with each other: a view that switches between
 * layout and list, a button group with pages, a recycling grid, a button sound, gem slots and a
 * direction arrow. Except for the arrow, which is a plain calculation, the tests build a small
 * tree of objects, act on it and look at what is active or present afterwards. No state is shared
 * between the tests beyond what the host provides.
 */
using System.Numerics;
using DB.game;
using Engine.UI;
using UIExtension;

namespace Game.Tests.Controls;

public sealed class SmallControlTests : ControlHost
{
    /// <summary>
    /// The border lies between 5 and 6 elements: 5 still stand in the layout, 6 go to the scrolling
    /// list, and 0 shows the empty object alone.
    /// </summary>
    [Theory]
    [InlineData(0, false, false, true)]
    [InlineData(5, true, false, false)]
    [InlineData(6, false, true, false)]
    public void FewElementsStandInALayoutAndManyScroll(int count, bool isGridShown, bool isListShown, bool isEmptyShown)
    {
        var view = Build("""
            <o><Rect size="300 200"/>
              <UIGridAndScrollView _itemRectTrans="/Few/link_Item" _layoutGroup="/Few" _scrollView="/Many" _emptyObj="/None"/>
              <o name="Few"><Rect size="300 200"/><VerticalLayout/><o name="link_Item"><Rect size="300 40"/></o></o>
              <o name="Many"><Rect size="300 200"/><Image/><ScrollView content="/Many/C"/><ListView/>
                <o name="C"><Rect size="300 200"/><o name="link_Item"><Rect size="300 40"/></o></o>
              </o>
              <o name="None"><Rect/></o>
            </o>
            """);
        // The list gets its template in code, before Init and Refresh ask it for elements.
        view.Find("Many")!.GetComponent<ListView>()!.Templates.Add((Rect)view.Find("Many/C/link_Item")!);
        var filled = new HashSet<int>();
        var elements = view.GetComponent<UIGridAndScrollView>()!;
        elements.Init((_, index) => filled.Add(index));
        elements.Refresh(count);
        Frames(1);
        Assert.Equal((isGridShown, isListShown, isEmptyShown), (IsShown("Few"), IsShown("Many"), IsShown("None")));
        // The list view is 200 high and a row 40, so only 5 of the 6 elements are filled. The set
        // ignores an element that is filled twice.
        Assert.Equal(Enumerable.Range(0, Math.Min(count, 5)), filled.Order());

        bool IsShown(string name) => view.Find(name)!.Owner.ActiveSelf;
    }

    [Fact]
    public void TheButtonsOfAGroupShowOnePageAtATime()
    {
        var view = Build("""
            <o><Rect size="400 200"/><ClickTargetActiveGroup/>
              <o name="A"><Rect pos="-100 0" size="100 100"/><Image/><Button/><ClickTargetActive group="/" goTargetActiveArray="/PageA"/></o>
              <o name="B"><Rect pos="100 0" size="100 100"/><Image/><Button/><ClickTargetActive group="/" goTargetActiveArray="/PageB"/></o>
              <o name="PageA"><Rect/></o><o name="PageB"><Rect/></o>
            </o>
            """);
        var shown = new List<(bool, bool)>();
        // The buttons are centred at 540 and 740. The click at 0 misses both and shows no page,
        // and the repeated click at 740 must leave page B open rather than close it.
        foreach (var x in new[] { 0, 540, 740, 740 })
        {
            Click(x, 360);
            shown.Add((view.Find("PageA")!.Owner.Active, view.Find("PageB")!.Owner.Active));
        }
        Assert.Equal([(false, false), (true, false), (false, true), (false, true)], shown);
    }

    [Fact]
    public void ALongGridKeepsOnlyElementsNearItsView()
    {
        var view = Build("""
            <o><Rect size="200 200"/><Image/><ScrollView content="/C"/><DynamicListGrid columnCount="2" bundle="6"/>
              <o name="C"><Rect anchors="0 1 0 1" pivot="0 1" size="200 200"/></o><o name="E"><Rect size="100 100"/><DynamicListElement/></o>
            </o>
            """);
        var grid = view.GetComponent<DynamicListGrid>()!;
        (grid.Dropscrollrect, grid._dynamicListElement) = (view.GetComponent<ScrollView>(), view.Find("E")!.GetComponent<DynamicListElement>());
        Frames(1);
        grid.SetContents(100);
        // Two columns of 100 units put four elements into the 200 unit view, and one further row
        // is kept, which makes six.
        Assert.Equal(Enumerable.Range(0, 6), Elements());
        grid.MoveToGrid(50);
        Frames(2);
        // Element 50 starts row 25 of the two-column grid. The numbers 46 to 55 are rows 23 to 27,
        // so rows on both sides of it are kept as well.
        Assert.Equal(Enumerable.Range(46, 10), Elements());
        grid.MoveToGrid(0);
        Frames(2);
        Assert.Equal(Enumerable.Range(0, 6), Elements());

        // Sorting by number makes the order among the children irrelevant. The template E lies
        // beside C and is not counted.
        IEnumerable<int> Elements() => view.Find("C")!.Owner.GetComponentsInChildren<DynamicListElement>().Select(element => element.SeqNumber).Order();
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void AButtonSoundsWhenItIsPressedUnlessItIsLocked(bool isOpen, int expected)
    {
        var button = Add<Image>(100, 100, 100, 100).Owner.AddComponent<Button>();
        button.Interactable = isOpen;
        button.Owner.AddComponent<UISound>().audioClip = new AudioClip(8000, 1, new short[800]);
        PointAt(150, 150);
        Press();
        Assert.Equal(expected, Scenes.FindComponents<UISoundObject>().Count);
        Frames(20);
        // The sound object must remove itself once the short clip has ended. For the locked button
        // there was none to begin with.
        Assert.Empty(Scenes.FindComponents<UISoundObject>());
    }

    [Fact]
    public void SlotsWithoutASocketAreHidden()
    {
        var slots = Enumerable.Range(0, 4).Select(_ =>
            Build("""<o><Rect/><Image/><UIItemGemSlot imageSocket="/" imageIcon="/Gem"/><o name="Gem"><Rect/><Image/></o></o>""").GetComponent<UIItemGemSlot>()!).ToArray();
        // A colour without a picture, also when another test has read the tables.
        slots.SetGemData(new t_equip_item { gem_socket_type = [(eItemGemColorType)99, eItemGemColorType.None], gem_socket_item_id = [int.MaxValue, 0] });
        // The first kind has no name in the enum but still counts as a socket. None hides the
        // second slot, and the last two slots have no entry in the lists.
        Assert.Equal([true, false, false, false], slots.Select(slot => slot.Owner.Active));
    }

    /// <summary>
    /// Angles run clockwise from the forward direction and stay positive, so a target to the left
    /// is 270 and not -90.
    /// </summary>
    [Theory]
    [InlineData(0, -1, 180)]
    [InlineData(1, 0, 90)]
    [InlineData(-1, 0, 270)]
    [InlineData(0, 1, 0)]
    public void TheWayPointArrowKnowsItsSide(float x, float z, float degrees) =>
        Assert.Equal(degrees, ArrowNavi.ContAngle(Vector3.UnitZ, new Vector3(x, 0, z)), 3);
}
