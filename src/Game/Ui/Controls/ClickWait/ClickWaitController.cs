using Engine.UI;

namespace Game;

/// <summary>Locks the control beside it for a moment after each release, so that a double click acts once.</summary>
public abstract partial class ClickWaitController<T> : UIComponent, IPointerDown, IPointerUp where T : Selectable
{
    /// <summary>Seconds that the control stays locked.</summary>
    public float waitTime = 0.5f;

    private float addTime;
    private T? button;
    private Wait _state;

    private enum Wait
    {
        None,

        /// <summary>The release's own click still has to reach the control.</summary>
        ForClick,
        Locked,
    }

    public virtual void OnPointerDown(PointerEvent eventData) { }

    public virtual void OnPointerUp(PointerEvent eventData)
    {
        if (_state == Wait.None && button is { Interactable: true }) _state = Wait.ForClick;
    }

    protected override void OnCreated()
    {
        button = GetComponent<T>();
        if (button == null) Destroy(this);
    }

    protected override void OnLateFrame()
    {
        if (button == null || _state == Wait.None) return;
        if (_state == Wait.ForClick)
        {
            _state = Wait.Locked;
            addTime = 0;
            button.Interactable = false;
            return;
        }
        addTime += Clock.Delta;
        if (addTime >= waitTime) Unlock();
    }

    /// <summary>A hidden control must not stay locked.</summary>
    protected override void OnDisabled()
    {
        if (_state == Wait.Locked && button) Unlock();
        _state = Wait.None;
    }

    private void Unlock()
    {
        _state = Wait.None;
        button!.Interactable = true;
    }
}
