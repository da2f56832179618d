using Engine.UI;

namespace Game;

/// <summary>A module that shows a list of several items a row.</summary>
[Authored]
public partial class MultiScrollViewListener<T> : ScrollViewListener<T, MultiScrollController<T>>
{
    public void OnScrollInit(ScrollView? rect, SceneObject? resource) => NewController().OnInit(rect, resource);

    public void OnMovePosition(int index) => Controller?.OnMovePosition(index);
}
