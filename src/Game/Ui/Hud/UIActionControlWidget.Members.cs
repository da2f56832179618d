namespace Game;

/// <summary>The buttons for what the own character stands before: to talk, to open, to travel.</summary>
public partial class UIActionControlWidget : UIHUD
{
    /// <summary>What offers its actions now.</summary>
    public IInteract? InteractObject => null;

    /// <summary>Offers one action of a thing.</summary>
    public void ShowInteract(IInteract obj, int reactionID) => Unbuilt.Tell();

    /// <summary>Offers what a person has to say and to sell.</summary>
    public void Init(IInteract obj) => Unbuilt.Tell();

    public void InteractTriggerExit(IInteract obj) => Unbuilt.Tell();

    public void Hide() => Unbuilt.Tell();

    public bool IsShowInteractButton() => false;
}
