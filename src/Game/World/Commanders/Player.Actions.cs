using UIExtension;

namespace Game;

// What others let a player do and say.
public partial class Player
{
    private const int MillisecondsToLeave = 1000;

    /// <summary>Lets the player say a message for some seconds.</summary>
    public void ShowBubble(int messageID, float duration) => Plates?.ShowBubble(this, TextExtension.GetMessageText(messageID), duration);

    /// <summary>
    /// Starts to return to a town; done a second later. Whoever walks on there sets out after that: an earlier goal would lead him back. False when the
    /// connection was lost meanwhile: he may be signing in again, and nothing that belongs to this way may reach him there.
    /// </summary>
    public async Task<bool> ReturnTownAction(int zoneID)
    {
        var session = Main.Lobby;
        // Who gathers would set out for the next thing meanwhile.
        Global.AutoInteractManager.StopAutoCollect();
        FindQXComponent<QXReturnTownComponent>()?.ReturnTown(zoneID);
        await Task.Delay(MillisecondsToLeave);
        return !Main.HasEnded(session);
    }

    /// <summary>Begins to use what stands before the player.</summary>
    public void InteractAction(int type, int interactObjectNetworkSceneId) =>
        FindQXComponent<QXInteractComponent>()?.Interact(type, interactObjectNetworkSceneId);

    public void InteractActionEnd(bool success)
    {
        if (IsOnState(QXComponent.InteractState))
        {
            FindQXComponentInStack<QXInteractComponent>()?.InteractEnd(success);
        }
        else if (success)
        {
            // The answer may come when the player does something else again.
            OnInteractActionCallBack(true);
            Global.AutoInteractManager.OnInteractActionCallBack();
        }
    }

    /// <summary>Leaves what the player is at.</summary>
    public void StopInteraction()
    {
        if (IsOnState(QXComponent.InteractState)) FindQXComponentInStack<QXInteractComponent>()?.Interrupt();
    }

    public bool IsInInteraction(int interactObjectNetworkSceneId) =>
        IsOnState(QXComponent.InteractState) && FindQXComponent<QXInteractComponent>()?.Target == interactObjectNetworkSceneId;

    /// <summary>An interaction ended: its buttons go.</summary>
    public void OnInteractActionCallBack(bool isSuccess)
    {
        if (Global.UIManager.FindChildHUD<UIHUD>(eHUDName.ActionControl) is { IsActive: true } actions) actions.FinalizeHUD();
    }
}
