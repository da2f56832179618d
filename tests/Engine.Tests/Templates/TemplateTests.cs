/*
 * Checks how templates become objects: values, links, copies, reuse of templates, reports of
 * mistakes, and delayed calls. Build in the base class parses the text, sends it through bytes and
 * collects reports by line, while Provide supplies what an @ path loads. What panels did is read
 * from Panel.Calls.
 */
using System.Numerics;
using Maths;

namespace Engine.Tests.Templates;

public sealed class TemplateTests : TemplateHost
{
    /// <summary>
    /// The list is static while xUnit makes a new instance for each test, so entries of an earlier
    /// test would otherwise show up here.
    /// </summary>
    public TemplateTests() => Panel.Calls.Clear();

    [Fact]
    public void SetsFieldsOfEveryKind()
    {
        var picture = new Texture(1, 1);
        Provide("UI/Icon", picture);
        var panel = Build("""
            <o name="Window">
              <Panel _speed="2.5" title="Hello" Day="friday" offset="1 2 3" tint="#FF000080" fade="0 0, 1 2" glow="0 #FFFFFF, 1 #000000"
                     target="/Body" other="/Body/Inner" picture="@UI/Icon" numbers="3, 4" parts="/Body, /Body/Inner" limit="9" shown="true">
                <Steps>
                  <i name="walk" at="/Body"/>
                  <Jump name="up" seconds="0.25" _height="3"/>
                </Steps>
                <First seconds="8"/>
              </Panel>
              <o name="Body" layer="5" tag="part" active="false">
                <Transform pos="0 1 0" rotation="0 90 0" scale="2"/>
                <o name="Inner"><Panel also="inside"/></o>
              </o>
            </o>
            """).GetComponent<Panel>()!;

        Assert.Empty(Reports);
        var body = panel.Transform.Find("Body")!;
        var inner = body.Find("Inner")!;
        // The 7 shows that a private field without the attribute is left as it was.
        Assert.Equal((2.5f, "Hello", 7), panel.Private);
        // The colour's last pair of digits is alpha: hexadecimal 80 is 128.
        Assert.Equal((DayOfWeek.Friday, new Vector3(1, 2, 3), Color.FromBytes(255, 0, 0, 128)), (panel.Day, panel.Offset, panel.Tint));
        // Halfway, the curve from 0 to 2 gives 1, and the gradient from white to black gives 0.5.
        Assert.Equal((1f, 0.5f), (panel.Fade.At(0.5f), panel.Glow!.At(0.5f).R));
        Assert.Same(body.Owner, panel.Target);
        Assert.Equal("inside", panel.Other!.Private.Title);
        Assert.Same(picture, panel.Picture);
        Assert.Equal([3, 4], panel.Numbers);
        Assert.Equal([body.Owner, inner.Owner], panel.Parts);
        Assert.Equal((9, true, 8f), (panel.Limit, panel.Shown, panel.First.Seconds));
        // The first step names no seconds and keeps the default of 1.
        Assert.Equal(("walk", 1f, body.Owner), (panel.Steps[0].Name, panel.Steps[0].Seconds, panel.Steps[0].At));
        Assert.Equal((0.25f, 3), (panel.Steps[1].Seconds, Assert.IsType<Jump>(panel.Steps[1]).Height));
        Assert.Equal((5, "part", false), (body.Owner.Layer, body.Owner.Tag, body.Owner.ActiveSelf));
        // A quarter turn about Y leads forward to +X.
        Assert.True(body.Forward.Near(Vector3.UnitX));
        Assert.Equal(new Vector3(2), body.LocalScale);
        // Building wakes nothing: OnCreated would have logged here.
        Assert.Empty(Panel.Calls);
    }

    [Fact]
    public void TellsWhichLinksAreMissing()
    {
        const string part = """<o name="Part"><Panel/></o>""";
        // Left, Right and one knot make 3. The middle link is missing too, but it is nullable and
        // so not reported.
        Assert.Equal(3, Build($"""<o><Pair left="/" right="/Part"><_knots><i at="/Part"/></_knots></Pair>{part}</o>""").GetComponent<Pair>()!.Links);
        Assert.Empty(Reports);

        Build($"""
            <o>
              <Pair left="">
                <_knots><i at="/Part"/>
                <i/></_knots>
              </Pair>{part}
            </o>
            """);
        Assert.Equal(["4: i lacks At, which must name an object.", "2: Pair lacks _left, which must name an object.", "2: Pair lacks Right, which must name an object."], Reports);
    }

    [Fact]
    public void CopiesLeadTheirReferencesToThemselvesAndWakeWithTheirFieldsSet()
    {
        var outside = new SceneObject("outside");
        var original = Build("""
            <o name="Slot"><Panel title="first" target="/Part" clicked="/Part:Close(true); /:SetActive(false)" moved="/Part:Move">
              <Steps><i at="/Part"/></Steps><First seconds="3"/>
            </Panel><o name="Part"><Panel title="part"/></o></o>
            """).GetComponent<Panel>()!;
        // Lies outside the copied tree, so the copy must go on pointing at the same object.
        original.Parts.Add(outside);
        Assert.Empty(Panel.Calls);

        var copy = original.Copy();
        // The titles in the log prove that fields are filled before OnCreated runs, and the parent
        // wakes before its child.
        Assert.Equal(["Slot created first", "Part created part"], Panel.Calls);
        Assert.Same(copy.Transform.Find("Part")!.Owner, copy.Target);
        Assert.Same(copy.Target, copy.Steps[0].At);
        Assert.Equal([outside], copy.Parts);
        // Changing the copy's nested object must not reach the original's.
        copy.First.Seconds = 4;
        Assert.Equal(3, original.First.Seconds);

        // The template's handlers are copied, those that code added are not.
        var added = 0;
        copy.Clicked.Add(() => added++);
        var second = copy.Copy();
        // Making the second copy logged its creation, which would blur the calls checked next.
        Panel.Calls.Clear();
        second.Clicked.Invoke();
        second.Moved.Invoke(0.5f);
        Assert.Equal(["Part close True", "Part move 0.5"], Panel.Calls);
        // Two handlers came from the template. The second one hid the copy it belongs to and not
        // the panel it was copied from.
        Assert.Equal((2, 0, false, true), (second.Clicked.AuthoredCount, added, second.Owner.Active, copy.Owner.Active));
        // Drops the handler added by code and keeps the template's, so Invoke still hides the
        // owner while added stays 0.
        copy.Clicked.RemoveAll();
        copy.Clicked.Invoke();
        Assert.Equal((0, false), (added, copy.Owner.Active));
    }

    [Fact]
    public void UsedTemplatesAreChangedInPlace()
    {
        Provide("Label", Build("""<o name="Label"><Panel title="plain" speed="3"/><o name="Icon"><Panel/><o name="Glow"/></o></o>"""));
        var root = Build("""
            <o name="Dialog">
              <o use="@Label" name="Caption">
                <Panel title="caption"/>
                <o name="Icon" active="false"><Panel title="icon" other="/Caption"/></o>
                <o name="Icon/Glow" layer="3"/>
                <o name="New"/>
              </o>
              <o use="@Label"/>
            </o>
            """).Transform;

        Assert.Empty(Reports);
        var caption = root.Find("Caption")!;
        // Speed 3 comes from the used template, the title from the place of use.
        Assert.Equal((3f, "caption", 7), caption.GetComponent<Panel>()!.Private);
        // A child whose name already exists is changed, not added again, so there is one Icon.
        Assert.Equal(["Icon", "New"], caption.Children.Select(child => child.Name));
        var icon = caption.Find("Icon")!;
        Assert.Equal((false, "icon", 3), (icon.Owner.ActiveSelf, icon.GetComponent<Panel>()!.Private.Title, icon.Find("Glow")!.Owner.Layer));
        // The leading slash starts at the outer Dialog, even inside a used template.
        Assert.Same(caption.GetComponent<Panel>(), icon.GetComponent<Panel>()!.Other);
        // The second use has no name of its own, takes the template's, and is untouched by the
        // changes to the first.
        Assert.Equal("plain", root.Find("Label")!.GetComponent<Panel>()!.Private.Title);
    }

    [Fact]
    public void MistakesCostOnlyWhatTheyConcern()
    {
        var root = Build("""
            <o name="Root" layer="99">
              <Missing/>
              <Panel nothing="1" offset="1 2"
                     target="/Nowhere" other="/Child" clicked="/Child:Close" title="kept"/>
              <o name="Child"/>
            </o>
            """);

        // Attributes after the faulty ones are still applied.
        Assert.Equal("kept", root.GetComponent<Panel>()!.Private.Title);
        Assert.Equal(7, Reports.Count);
        Assert.Equal([1, 2, 3, 3, 4, 4, 4], Reports.Select(report => int.Parse(report.Split(':')[0])));
    }

    [Fact]
    public void DelayedCallsOutliveHidingButNotTheComponent()
    {
        var panel = new SceneObject().AddComponent<Panel>();
        Frames(1);
        panel.Owner.SetActive(false);
        Frames(10);
        // The call was scheduled while the owner was active and still ran once after it was
        // hidden.
        Assert.Equal(1, panel.Reached);

        panel.CallLater(nameof(Panel.Close), 0.1f);
        panel.CallLater(nameof(Panel.Close), 0.2f);
        panel.CallLater(nameof(Panel.Hide), 0.1f);
        // Takes back both pending Close calls and leaves Hide, which raises 7 to 8.
        panel.CancelCall(nameof(Panel.Close));
        Frames(30);
        Assert.Equal(8, panel.Private.Hidden);
        panel.CallLater(nameof(Panel.Close), 0.1f);
        EngineObject.Destroy(panel);
        Frames(30);
        // Close fills its parameter with false when called by name, so this one check covers the
        // cancelled calls and the one whose component was destroyed.
        Assert.DoesNotContain(" close False", Panel.Calls);
    }
}
