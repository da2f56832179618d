using Engine.UI;

namespace Game;

/// <summary>A list of several items a row that stands in a screen's template. Override <see cref="SetScrollInfo"/> to hand it its data.</summary>
[Authored]
public partial class BaseMultiScrollUIModule<T> : MultiScrollViewListener<T>
{
    public ScrollView? scrollRect;
    public BaseScrollItem? _element;

    private bool initFlag;

    public override void OnEnterModule()
    {
        Connect();
        base.OnEnterModule();
    }

    public void Connect()
    {
        if (!initFlag) OnInit();
        initFlag = true;
        SetScrollInfo();
    }

    public virtual void OnInit() => OnScrollInit(scrollRect, _element.Live()?.Owner);

    /// <summary>Called whenever the module is shown; gathers the data and calls <see cref="ScrollViewListener{T, TController}.OnScrollEnter"/>.</summary>
    public virtual void SetScrollInfo() { }

    public override void OnDestroyModule()
    {
        base.OnDestroyModule();
        scrollRect = null;
    }
}
