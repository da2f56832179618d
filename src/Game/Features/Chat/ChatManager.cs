namespace Game;

/// <summary>Chat: the channels that the client is in, what was said there, and how much the player may write.</summary>
public sealed partial class ChatManager : GlobalManager<ChatManagerSetting>
{
    private static ChatMemory Memory => InPlay.Of<ChatMemory>();

    public override void OnUpdate(float deltaTime)
    {
        CheckPing(_public, static chat => chat.JoinPublicChannel(0));
        CheckPing(_invite, static chat => chat.JoinInviteChannel(0));
        CheckReset();
        UpdateDice(deltaTime);
    }
}
