namespace Game;

/// <summary>
/// Hears what the servers tell of one feature, in every scene. The class lies in the feature's folder and is found there: nothing else
/// has to name it. What only one kind of world hears belongs to that world's network manager.
/// </summary>
internal abstract class FeaturePushes
{
    public static readonly FeaturePushes[] All =
    [
        .. from type in typeof(FeaturePushes).Assembly.GetTypes()
           where type.IsSubclassOf(typeof(FeaturePushes))
           select (FeaturePushes)Activator.CreateInstance(type)!,
    ];

    /// <summary>Begins or ends to hear the lobby: <c>Pushes.Hear(on, ref lobby.OnMyTradeList_Callback__, OnMyTradeList);</c></summary>
    public virtual void HearLobby(OutGame.ClientCallbackOverride_ lobby, bool on) { }

    /// <summary>The same for the channel that the player is in.</summary>
    public virtual void HearField(MultiGame.ClientCallbackOverride_ field, bool on) { }
}
