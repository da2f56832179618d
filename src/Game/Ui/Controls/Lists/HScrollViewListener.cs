/*
 * Shows a downward list without a module: OnScrollInit builds the controller, then OnScrollEnter
 * hands it the data with this object as receiver. Entering before that only stores the list.
 */
using Engine.UI;

namespace Game;

/// <summary>Shows a list and hears from its items, without a panel of its own.</summary>
public class HScrollViewListener<T> : IScrollReceiver
{
    protected List<T>? dataList;

    public HScrollViewController<T>? Controller { get; private set; }

    public virtual void OnSetInfoEvent<T1>(T1 value) { }

    public virtual void OnSelectEvent<T1>(T1 value) { }

    public void OnScrollInit(ScrollView? rect, SceneObject? resource)
    {
        Controller = new HScrollViewController<T>();
        Controller.OnInit(rect, resource);
    }

    public void OnScrollEnter(List<T> list)
    {
        dataList = list;
        // Entering fills items at once and passes them the receiver, so it must be connected
        // first.
        Controller?.OnConnectReceiver(this);
        Controller?.OnEnter(list);
    }

    public void OnScrollRefresh() => Controller?.OnRefresh();
}
