/*
 * Builds a panel from XML, copies it under a parent, and checks that sizes, slider and button
 * action work in the copy. The test class serves as the builder's template source: it finds no
 * assets, and it turns each reported problem into an exception, so a faulty template fails the
 * test.
 */
using System.Numerics;
using System.Xml.Linq;
using Engine.UI;

namespace Engine.Tests.UI;

public sealed class ScreenTemplateTests : CanvasHost, ITemplateSource
{
    [Fact]
    public void RectanglesFitTheirNewParentAndButtonsCallTheirScreen()
    {
        var template = new TemplateBuilder(this).Build(TemplateNode.FromXml(XElement.Parse("""
            <o name="Panel">
              <Rect anchors="0 0 1 1" size="-20 -10"/>
              <Image color="#102030"/>
              <o name="Ok"><Rect anchors="0.5 0 0.5 0" pos="0 40" size="200 64"/><Image/><Button onClick="/:SetActive(false)"/></o>
              <o name="Bar"><Rect anchors="0 1 1 1" pivot="0.5 1" size="0 8"/><Slider value="0.25" fill="/Bar/Fill"/>
                <o name="Fill"><Rect anchors="0 0 1 1" size="0 0"/><Image/></o>
              </o>
            </o>
            """)));
        var parent = Add<Image>(0, 0, 600, 400).Rect;

        // Under the parent of 600 by 400 the panel becomes 580 by 390. The button is tied to the
        // lower edge, 40 - 195 = -155 from the centre, and the slider's fill takes a quarter of
        // 580.
        var panel = (Rect)template.Copy(parent).Transform;
        var button = (Rect)panel.Find("Ok")!;
        Assert.Equal((new Vector2(580, 390), new Vector2(200, 64)), (panel.Size, button.Size));
        Assert.Equal(new Vector3(0, 40 - 390 / 2f, 0), button.LocalPosition);
        Assert.Equal(580 * 0.25f, ((Rect)panel.Find("Bar/Fill")!).Width);

        parent.SetSize(new Vector2(300, 200));
        Assert.Equal(new Vector2(280, 190), panel.Size);
        // The slash in the template's onClick stands for the root of the copy, so the panel itself
        // must become inactive.
        button.GetComponent<Button>()!.OnClick.Invoke();
        Assert.False(panel.Owner.Active);
    }

    T? ITemplateSource.Load<T>(string path, int line) where T : class => null;

    void ITemplateSource.Report(int line, string message) => throw new InvalidDataException($"{line}: {message}");
}
