namespace Game;

/// <summary>Tells the channel from when to when somebody speaks to the player, or teaches him something: monsters wait that long.</summary>
public sealed partial class Listening : Component
{
    private const int Nobody = -1;

    private bool _isListening;

    protected override void OnFrame()
    {
        var ui = Global.UIManager;
        if (ui.IsPlayerAddressed == _isListening || Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>()?.MultiGameProxy is not { } channel
            || OwnPlayer.Current is not { } player) return;
        _isListening = !_isListening;
        // Who is not there is a voice in the player's own head.
        var speaker = ui.GetUI<UIConversationBox>()?.Partner.Live()?.NetworkSceneId ?? player.NetworkSceneId;
        channel.CharacterTarget(player.NetworkSceneId, _isListening ? speaker : Nobody);
    }
}
