using System.Numerics;
using Engine.UI;
using Pattern;

namespace Game;

/// <summary>An item of a list, used again and again for other data.</summary>
public partial class BaseScrollItem : UIComponent, IDisposable
{
    protected long itemIDX;
    protected IScrollReceiver? receiver;
    protected IUIActionModule? actionmodule;
    protected float _preferredSize;
    private CanvasGroup? _canvasGroup;

    public long ITEM_IDX => itemIDX;

    /// <summary>It shows data; otherwise it is invisible and keeps its place.</summary>
    public bool Alive { get; private set; }

    public void ConnectActionModule(IUIActionModule? module) => actionmodule = module;

    /// <summary>Calls a handler of the list's module by its name.</summary>
    public void OnMessageCallback(string key, params object[] args) => actionmodule?.MessageCallback(key, args);

    public virtual float GetPreferredSize() => 0;

    /// <summary>Shows data; overrides call this one too.</summary>
    public virtual void SetInfo(object data, IScrollReceiver? receiver) => this.receiver = receiver;

    public virtual void ReplaceText() { }

    /// <summary>Puts a new item to its parent's anchor.</summary>
    public void UpdateOwner()
    {
        Rect.AnchoredPosition3D = Vector3.Zero;
        Rect.LocalScale = Vector3.One;
    }

    public Rect GetOwner() => Rect;

    public void SetPosition(Vector2 pos) => Rect.AnchoredPosition = pos;

    public virtual void SetAlive(bool isActive)
    {
        if (isActive == Alive) return;
        Alive = isActive;
        if (_canvasGroup == null) _canvasGroup = ComponentFactory.GetComponent<CanvasGroup>(Owner, IfNotExist.AddNew);
        if (_canvasGroup) _canvasGroup.SetVisible(isActive);
        Owner.SetActive(true);
    }

    public virtual void Dispose() => GC.SuppressFinalize(this);

    protected override void OnDestroyed()
    {
        receiver = null;
        actionmodule = null;
        Dispose();
    }
}
