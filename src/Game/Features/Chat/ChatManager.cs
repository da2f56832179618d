namespace Game;

/// <summary>Channels, messages and flood control.</summary>
public sealed partial class ChatManager : GlobalManager<ChatManagerSetting>;
