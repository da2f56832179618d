using Engine.UI;

namespace Game;

/// <summary>Something that the chat lays over its lines for a while.</summary>
public abstract partial class ChatSheet : UIComponent
{
    public bool IsOpen => Owner.ActiveSelf;

    public virtual void Close() => Owner.SetActive(false);

    protected void Show() => Owner.SetActive(true);
}
