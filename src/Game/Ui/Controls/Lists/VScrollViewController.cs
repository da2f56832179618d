using Engine.UI;

namespace Game;

/// <summary>A list of one item a row or column, in any direction.</summary>
public sealed class VScrollViewController<T> : PagedScroll<T>
{
    public void OnInit(ScrollView? rect, SceneObject? resource, eScrollPattern patternType) => Build(rect, resource, patternType switch
    {
        eScrollPattern.Horizontal => new ScrollLeftPattern(),
        eScrollPattern.VerticalUp => new ScrollUpPattern(),
        _ => new ScrollDownPattern(),
    });
}
