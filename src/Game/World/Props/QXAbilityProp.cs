using MultiGame;

namespace Game;

/// <summary>A thing that strengthens whoever picks it up.</summary>
public partial class QXAbilityProp : QXProp, ITriggerListener
{
    public void OnTriggerEnter(Collider other)
    {
        if (OwnPlayer.IsBody(other)) GetProp();
    }

    /// <summary>Asks for it; the channel tells everybody who got it.</summary>
    public void GetProp() => OwnPlayer.Act(this, eObjectActionType.PropInteract).LeaveRunning();
}
