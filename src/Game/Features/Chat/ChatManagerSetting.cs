namespace Game;

/// <summary>The values that <see cref="ChatManager"/> is tuned with.</summary>
public sealed partial class ChatManagerSetting : ManagerSetting;
