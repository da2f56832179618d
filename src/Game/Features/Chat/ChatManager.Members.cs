namespace Game;

public sealed partial class ChatManager
{
    /// <summary>Takes the chat rights of the player's VIP level.</summary>
    public void SetVIPInfo() => Unbuilt.Tell();
}
