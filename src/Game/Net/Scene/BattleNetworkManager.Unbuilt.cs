namespace Game;

/// <summary>Hears the servers where there is fighting.</summary>
public partial class BattleNetworkManager : BaseNetworkManager
{
    /// <summary>Tells others how high a character flies.</summary>
    public void SendAirBorneHeight(Commander character, float positionY) => Unbuilt.Tell();
}
