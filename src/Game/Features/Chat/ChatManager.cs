namespace Game;

/// <summary>Chat: the channels that the client is in, what was said there, and how much the player may write.</summary>
public sealed partial class ChatManager : GlobalManager<ChatManagerSetting>
{
    private const string MicKey = "VoiceChatMic";

    private static ChatMemory Memory => InPlay.Of<ChatMemory>();

    /// <summary>The tab that the window opens with.</summary>
    public int SelectedTab
    {
        get => Memory.SelectedTab;
        set => Memory.SelectedTab = value;
    }

    /// <summary>What the window opens with for the player to go on writing.</summary>
    public string UnfinishedLine
    {
        get => Memory.UnfinishedLine;
        set => Memory.UnfinishedLine = value;
    }

    public bool IsMic
    {
        get => Preferences.GetInt(MicKey) == 1;
        set
        {
            Preferences.SetInt(MicKey, value ? 1 : 0);
            Preferences.Flush();
        }
    }

    public override void OnUpdate(float deltaTime)
    {
        CheckPing(_public, static chat => chat.JoinPublicChannel(0));
        CheckPing(_invite, static chat => chat.JoinInviteChannel(0));
        CheckReset();
        UpdateDice(deltaTime);
        WriteInTime();
    }
}
