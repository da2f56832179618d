using Engine.UI;

namespace Game;

/// <summary>A module that shows a list and hears from its items.</summary>
[Authored]
public partial class VScrollViewListener<T> : SimpleUIModule, IScrollReceiver
{
    protected readonly UIModuleAction _moduleAction = new();
    protected List<T>? dataList;

    public VScrollViewController<T>? Controller { get; private set; }

    public virtual void OnSetInfoEvent<T1>(T1 value) { }

    public virtual void OnSelectEvent<T1>(T1 value) { }

    public void OnScrollInit(ScrollView? rect, SceneObject? resource, eScrollPattern patternType)
    {
        Controller = new VScrollViewController<T>();
        Controller.OnInit(rect, resource, patternType);
    }

    public void OnScrollEnter(List<T>? list)
    {
        if (list is null || Controller is null) return;
        dataList = [.. list];
        Controller.OnConnectModuleAction(_moduleAction);
        Controller.OnConnectReceiver(this);
        Controller.OnEnter(list);
    }

    public void OnScrollRefresh() => Controller?.OnRefresh();

    public override void OnExitModule()
    {
        if (Controller is null) return;
        Controller.OnExit();
        base.OnExitModule();
    }

    public override void OnDestroyModule()
    {
        base.OnDestroyModule();
        Controller = null;
        dataList = null;
    }
}
