using Engine.UI;

namespace Game;

/// <summary>A list that stands in a screen's template. Override <see cref="SetScrollInfo"/> to hand it its data.</summary>
[Authored]
public partial class BaseScrollUIModule<T> : VScrollViewListener<T>
{
    public eScrollPattern _scrollPatternType;
    public ScrollView? scrollRect;
    public BaseScrollItem? _element;

    private bool initFlag;

    public override void OnEnterModule()
    {
        base.OnEnterModule();
        Connect();
    }

    public void Connect()
    {
        if (!initFlag) OnInit();
        initFlag = true;
        SetScrollInfo();
    }

    public virtual void OnInit() => OnScrollInit(scrollRect, _element.Live()?.Owner, _scrollPatternType);

    /// <summary>Called whenever the module is shown; gathers the data and calls <see cref="ScrollViewListener{T, TController}.OnScrollEnter"/>.</summary>
    public virtual void SetScrollInfo() { }

    public override void OnDestroyModule()
    {
        base.OnDestroyModule();
        scrollRect = null;
    }
}
