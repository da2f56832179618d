using Engine.UI;

namespace Game;

/// <summary>A module that shows a list of several items a row and hears from them.</summary>
[Authored]
public partial class MultiScrollViewListener<T> : SimpleUIModule, IScrollReceiver
{
    protected readonly UIModuleAction _moduleAction = new();
    protected List<T>? dataList;

    public MultiScrollController<T>? Controller { get; private set; }

    public virtual void OnSetInfoEvent<T1>(T1 value) { }

    public virtual void OnSelectEvent<T1>(T1 value) { }

    public void OnScrollInit(ScrollView? rect, SceneObject? resource)
    {
        Controller = new MultiScrollController<T>();
        Controller.OnInit(rect, resource);
    }

    public void OnScrollEnter(List<T>? list)
    {
        if (list is null || Controller is null) return;
        dataList = [.. list];
        Controller.OnConnectModuleAction(_moduleAction);
        Controller.OnEnter(list, this);
    }

    public void OnScrollRefresh() => Controller?.OnRefresh();

    public void OnMovePosition(int index) => Controller?.OnMovePosition(index);

    public override void OnRefreshModule()
    {
        base.OnRefreshModule();
        OnScrollRefresh();
    }

    public override void OnExitModule()
    {
        if (Controller is null) return;
        Controller.OnExit();
        dataList?.Clear();
        base.OnExitModule();
    }

    public override void OnDestroyModule()
    {
        base.OnDestroyModule();
        Controller = null;
        dataList = null;
    }
}
