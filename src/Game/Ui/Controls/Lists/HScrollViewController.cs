using Engine.UI;

namespace Game;

/// <summary>A list that goes down, whatever its name says.</summary>
public sealed class HScrollViewController<T> : PagedScroll<T>
{
    public void OnInit(ScrollView? rect, SceneObject? resource) => Build(rect, resource, new ScrollDownPattern());
}
