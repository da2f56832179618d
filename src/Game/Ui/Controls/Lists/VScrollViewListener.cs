using Engine.UI;

namespace Game;

/// <summary>A module that shows a list of one item a row or column.</summary>
[Authored]
public partial class VScrollViewListener<T> : ScrollViewListener<T, VScrollViewController<T>>
{
    public void OnScrollInit(ScrollView? rect, SceneObject? resource, eScrollPattern patternType) =>
        NewController().OnInit(rect, resource, patternType);
}
