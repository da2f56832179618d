using Engine.UI;

namespace Game;

/// <summary>A button of the battle controls and what hears the pointer for it.</summary>
[Authored]
public partial class EventTriggerButtonInfo
{
    public PointerTrigger? _EventTrigger;
    public UIControlButtonInfo? _buttonEvent;
}
