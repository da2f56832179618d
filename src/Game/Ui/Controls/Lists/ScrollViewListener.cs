/*
 * Ties a recycling list to a module's life cycle. A derived class creates the controller through
 * NewController, OnScrollEnter then supplies the data, and the module's refresh and exit are
 * passed on to the controller.
 */
namespace Game;

/// <summary>A module that shows a recycling list and hears from its items.</summary>
[Authored]
public partial class ScrollViewListener<T, TController> : SimpleUIModule, IScrollReceiver
    where TController : RecyclingScroll<T>, new()
{
    protected readonly UIModuleAction _moduleAction = new();
    protected List<T>? dataList;

    public TController? Controller { get; private set; }

    public virtual void OnSetInfoEvent<T1>(T1 value) { }

    public virtual void OnSelectEvent<T1>(T1 value) { }

    public void OnScrollEnter(List<T>? list)
    {
        if (list is null || Controller is null) return;
        // This is a copy, while the controller keeps the caller's own list, so later changes to
        // that list show on refresh but do not reach dataList.
        dataList = [.. list];
        Controller.OnConnectModuleAction(_moduleAction);
        Controller.OnConnectReceiver(this);
        Controller.OnEnter(list);
    }

    public void OnScrollRefresh() => Controller?.OnRefresh();

    public override void OnRefreshModule()
    {
        base.OnRefreshModule();
        OnScrollRefresh();
    }

    public override void OnExitModule()
    {
        if (Controller is null) return;
        // This also drops the controller's data, so refreshing shows nothing until OnScrollEnter
        // runs again.
        Controller.OnExit();
        base.OnExitModule();
    }

    public override void OnDestroyModule()
    {
        base.OnDestroyModule();
        Controller = null;
        dataList = null;
    }

    protected TController NewController() => Controller = new TController();
}
